import { expect, test } from './app'
import { control, screen, signIn, text } from './steps'

test('a tutor writes a CV with a picture, reads it, shares it and changes it', async ({ app, market }) => {
  const type = (id: string, words: string) => control(app, id).fill(words)
  await app.getByTestId('ProfileStudent').click()
  await text(app, 'Login as Tutor').click()
  await expect(text(app, 'Login as Student')).toBeVisible()
  await signIn(app, 'karen@kelvora.example')
  await control(app, 'btnManageMyCV').click()
  await control(app, 'btnAddNewCV').click()

  await control(app, 'btnSubmit').click()
  await expect(text(app, 'Please input name')).toBeVisible()
  await expect(text(app, 'Please input teacher experience')).toHaveCount(2)
  await type('txtCVName', 'Piano')
  await type('txtTutorName', 'Miss Karen')
  await type('txtExperienceDesc', 'Piano for children')
  await type('txtExperienceYear', '6')
  await type('txtEducation', 'HKBU')
  await type('txtQualification', 'Music')
  await type('txtSchoolYear', '2010-2014')
  await type('txtAwardDesc', 'Half an award')
  for (const [name, year] of [
    ['Grade 7', '2008年'],
    ['Grade 8', '2009'],
  ]) {
    await type('txtCertificateDesc', name)
    await type('txtCertificateYear', year)
    await control(app, 'btnAddCertificate').click()
  }
  await control(app, 'btnRemoveCertification1').click()

  market.answers({ 'picture.pick': 'pictures/slides/2.jpg' })
  await text(app, 'Upload CV image').click()
  await control(app, 'btn_take_photo').click()
  await control(app, 'btnDone').click()
  await expect(control(app, 'btnDone')).toBeHidden()
  await control(app, 'btnSubmit').click()

  await expect(control(app, 'txtContentCV2')).toHaveText('Piano')
  expect(market.sent('updateCv')).toMatchObject([
    {
      resume_id: '',
      resume_name: 'Piano',
      education: '[{"school":"HKBU","description":"Music","year":"2010-2014"}]',
      teacher_experience: '[{"description":"Piano for children","year":"6"}]',
      award: '[]',
      certification: '[{"description":"Grade 7","year":"2008"}]',
    },
  ])
  const [picture] = market.world.uploads
  const { width, height } = await app.evaluate(async path => {
    const { width, height } = await createImageBitmap(await (await fetch(path)).blob())
    return { width, height }
  }, `/${picture.path}`)
  expect(width).toBe(height)

  await control(app, 'btnShareCV2').click()
  await app.getByRole('button', { name: 'Ok' }).click()
  await control(app, 'btnDetailCV2').click()
  await expect(screen(app, 'MyCvDetail').getByText('Music | HKBU | 2010-2014')).toBeVisible()
  await control(app, 'btnEditCV').click()
  await type('txtCVName', 'Piano and singing')
  await control(app, 'btnSubmit').click()
  await expect(control(app, 'txtContentCV2')).toHaveText('Piano and singing')
  expect(market.world.resumes.at(-1)).toMatchObject({ name: 'Piano and singing', picture: picture.path })

  // Whoever has opened something else meanwhile stays there.
  await control(app, 'btnDetailCV2').click()
  await control(app, 'btnEditCV').click()
  await type('txtCVName', 'Piano')
  const release = market.hold('updateCv')
  await control(app, 'btnSubmit').click()
  market.send('link', { url: 'kelvoraapp://share?q=detail&id=7' })
  await expect(screen(app, 'CourseDetailStudent')).toBeVisible()
  release()
  await expect(app.getByTestId('screen-AddAndEditCV')).toHaveCount(0)
  await control(app, 'btnBack').click()
  await expect(control(app, 'txtContentCV2')).toHaveText('Piano')

  // The server may write an empty list as an empty text.
  market.reply('getResumeDetail', { award: '' } as never)
  await control(app, 'btnDetailCV2').click()
  await expect(text(app, 'Awards')).toBeVisible()

  // On a bad line the list shows what the phone has of it.
  await control(app, 'btnBack').click()
  await control(app, 'btnBack').click()
  market.refuse('getListResumes')
  await control(app, 'btnManageMyCV').click()
  await text(app, 'Ok').click()
  await expect(control(app, 'txtContentCV2')).toHaveText('Piano')
  await control(app, 'btnDetailCV2').click()
  await text(app, 'Ok').click()
  await expect(text(app, 'Awards')).toBeVisible()
})
