using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Account;
using Client.Classroom.Curriculum;
using Client.Layouts.Screens.TeacherPlatform.Lessons.DunmarrowLessons;
using Client.Localisation;
using Client.Screens.Common;
using Client.TeacherPlatform.Sections.Common;
using Client.TeacherPlatform.Sections.Levels;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Flow;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Serialization;
using Velmont.Wrenfold.Classroom.API.Models.Shared;

namespace Client.TeacherPlatform.Sections.DunmarrowLessons;

/// <summary>The page with the custom lessons of the teacher's school.</summary>
public sealed class MyLessonsSection(SceneObject sectionSceneObject) : Section<DunmarrowLessonsLayout>(sectionSceneObject)
{
    /// <summary>The key of the device preference that remembers that the teacher has seen the warning about outdated lessons.</summary>
    private const string WarningKey = "SeenMyLessonsWarning";

    /// <summary>The index of the colour that all cards have.</summary>
    private const int CardColour = 1;

    private const int CardsPerRow = 4;

    private PooledList<LessonIcon> _cards = null!;
    private NewLessonButton _newLessonButton = null!;

    /// <summary>The address of the page where a teacher requests a custom lesson; null if the deployment has none.</summary>
    public static string? InquiryUrl => TeacherPages.Inquiry;

    public override string BreadCrumbName(NavigationPackage package) => Strings.MyLessons.Title;

    protected override void CreatePhysicals()
    {
        base.CreatePhysicals();
        _ = new LessonIcon(this);
        _ = new ConfirmPopup(this);
        _newLessonButton = new NewLessonButton(this);
    }

    protected override void PostLoad()
    {
        _cards = new PooledList<LessonIcon>(this, 0);
        _newLessonButton.Instantiate();
        _newLessonButton.AppendTo(Layout.DunmarrowLessonsIconParent);
        _newLessonButton.SetActive(InquiryUrl != null);
        _newLessonButton.OnClick += static () => TeacherPages.Open(InquiryUrl);
    }

    protected override IEnumerator ShowInternal(NavigationPackage package)
    {
        var lessons = Pellora.ClassroomService!.School.CustomLessons;
        RefreshMyLessons(lessons);
        SetAsActiveSection();
        Layout.ScrollView.ScrollToTop();
        if (lessons.Count > 0 && !DevicePrefs.HasKey(WarningKey))
            GenericPopup.Show("", Strings.MyLessons.ObsoleteWarning).Deleted += static _ => DevicePrefs.SetBool(WarningKey, true);
        yield break;
    }

    private void RefreshMyLessons(List<CustomLesson> lessons)
    {
        ReturnAllIconsToPool();
        foreach (var custom in lessons)
        {
            var lesson = ReadOrNull(custom);
            var card = _cards.AddTo(Layout.DunmarrowLessonsIconParent);
            // A card from the pool may already have the handler.
            card.Deleted -= OnLessonRemoved;
            card.Deleted += OnLessonRemoved;
            card.SetData("", RichText.Escape(lesson?.Name ?? custom.Name ?? ""), "", "", useWrenfoldIcon: true, centerUnitName: false, CardColour);
            if (lesson != null)
                card.ShowLesson(lesson, new NavigationPackage { Section = Section.LessonPreview, Lesson = lesson });
            else
                card.ShowAsUnreadable();
        }
    }

    private void ReturnAllIconsToPool() => _cards.Clear();

    /// <summary>Scrolls up when a row has disappeared. At present, cards are deleted only with the page, and this does nothing.</summary>
    private void OnLessonRemoved(Transient card)
    {
        var count = _cards.Shown.Count;
        var isRowEmptied = count % CardsPerRow == 0;
        if (IsDeleted || !isRowEmptied)
            return;
        var position = Layout.ScrollView.NormalizedPosition;
        var y = position.Y + (1 - position.Y) / (count / CardsPerRow + 1);
        Layout.ScrollView.NormalizedPosition = position with { Y = Math.Clamp(y, 0, 1) };
    }

    /// <summary>Reads a custom lesson, or logs why it can't be read and returns null, so that the others are still shown.</summary>
    private static ClassroomLesson? ReadOrNull(CustomLesson custom)
    {
        try
        {
            var lesson = new CurriculumLesson();
            lesson.Initialize(CurriculumDocumentLoader.DeserializeDocument<LessonDocument>(custom.Lesson ?? "") ?? throw new FormatException("It is empty."));
            if (!Guid.TryParse(lesson.ID.ToString(), out var id) || id == Guid.Empty)
                lesson.ID = custom.Id;
            lesson.Name ??= custom.Name;
            // A custom lesson belongs to no level, so it borrows the icon and name of the first one.
            var level = CollectionManager.CourseCollection.SelectMany(static course => course.Levels).FirstOrDefault();
            return new ClassroomLesson(lesson, level?.CurriculumIcon, level?.DisplayName);
        }
        catch (Exception exception)
        {
            EngineLog.Info($"The school's lesson {custom.Id} can't be read: {exception.Message}");
            return null;
        }
    }
}
