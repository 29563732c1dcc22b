/*
 * Fills the page of one level from the LessonCollectionNode in the navigation package.
 * CreatePhysicals and PostLoad set up the card pool and the title link once; ShowInternal then
 * refills the same controls on each visit. The field _collection remembers the level on show, so
 * that the title's click handler can open its guide. Lesson cards get their start and preview
 * actions from LessonIcon.ShowLesson.
 */
using System.Collections;
using Client.Layouts.Screens.TeacherPlatform.LevelLessonsSection.LevelLessons;
using Client.Localisation;
using Client.TeacherPlatform.Sections.Common;
using Client.TeacherPlatform.Utility;
using GameEngine;

namespace Client.TeacherPlatform.Sections.Levels;

/// <summary>The page of one level, with its picture, its description and its lessons.</summary>
public sealed class LessonSelectSection(SceneObject sectionSceneObject) : Section<LevelLessonsLayout>(sectionSceneObject)
{
    private const int PreparedCards = 6;

    private PooledList<LessonIcon> _cards = null!;
    private TextClickHandler _title = null!;
    private LessonCollectionNode? _collection;

    public override bool ShouldShowLoadingIcon => true;

    public override bool ShouldDisplayBreadCrumbs(NavigationPackage package) => true;

    protected override void CreatePhysicals()
    {
        base.CreatePhysicals();
        _ = new LessonIcon(this);
    }

    protected override void PostLoad()
    {
        _cards = new PooledList<LessonIcon>(this, PreparedCards);
        _title = Layout.Title.SceneObject.Add<TextClickHandler>();
        // Subscribed once here, not per level: the handler reads _collection when the link is
        // clicked, so it follows the level on show.
        _title.OnLinkClicked += _ => GoToLevelResource();
    }

    protected override IEnumerator ShowInternal(NavigationPackage package)
    {
        yield return GenerateContent(package);
        SetAsActiveSection();
        Layout.ScrollView.ScrollToTop();
    }

    private IEnumerator GenerateContent(NavigationPackage package) => SetLessonCollection(package.LessonCollectionNode!);

    /// <summary>
    /// Waits for the picture before it touches the page, so the previous level's texts and cards
    /// stay intact until the new ones can replace them together.
    /// </summary>
    private IEnumerator SetLessonCollection(LessonCollectionNode collection)
    {
        var thumbnail = collection.LoadThumbnail?.Invoke(this);
        yield return thumbnail;
        _collection = collection;
        Layout.CharacterIcon.Sprite = thumbnail?.Value;
        Layout.HeaderSection.Get<UiImage>()!.Color = CardColours.Ground(collection.LevelIndex);
        _title.SetLinkAuto(collection.Title ?? "", shouldUnderline: !string.IsNullOrEmpty(collection.GuideUrl));
        Layout.Description.Text = collection.BookGuideSummary ?? "";
        ResetCards();
        foreach (var lesson in collection.Lessons)
            AddCard(lesson, collection);
    }

    private void ResetCards() => _cards.Clear();

    private void GoToLevelResource() => TeacherPages.Open(_collection?.GuideUrl);

    private void AddCard(ClassroomLesson lesson, LessonCollectionNode collection)
    {
        // The order of calls matters: SetData switches the preview button on if overviews are
        // allowed, so SetAsClassroomAtHomeCustomlevel must come after it to hide the button.
        var card = _cards.AddTo(Layout.IconGroup);
        card.SetLevelLessonLayout();
        // The card is already in the list, so the count is its number starting at one: the first
        // lesson gets 1.
        var title = string.Format(Strings.TeacherPlatform.LessonCardTitle, _cards.Shown.Count);
        card.SetData("", title, "", "", useWrenfoldIcon: true, centerUnitName: false, collection.LevelIndex);
        card.ShowLesson(lesson, new CurriculumNavigationPackage { Section = Section.LessonPreview, Lesson = lesson, OverrideBreadCrumbsName = title });
        if (collection.UseClassroomAtHomeLessonIcon)
            card.SetAsClassroomAtHomeCustomlevel();
    }
}
