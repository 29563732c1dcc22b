/*
 * Tests what surrounds the classroom's pages: navigation and its trail, sliding panels, popups,
 * the overlay, the choice of language and the library. Each test starts from a fresh guest session
 * and either taps like a teacher or calls the navigation directly. Both only start something, so
 * Settle must run before the result is checked. Tests that provoke errors collect them with
 * TakeErrors.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client;
using Client.EntrySequence;
using Client.Screens.Common;
using Client.Screens.SetupFlow;
using Client.TeacherPlatform;
using Client.TeacherPlatform.Screens.Common.Popups;
using Client.TeacherPlatform.Sections.InspectClass;
using Client.TeacherPlatform.Sections.Library;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Velmont.Wrenfold.Classroom.API.Models.Shared;
using Velmont.Wrenfold.Shared.Build;
using Velmont.Wrenfold.Shared.Classroom;
using Xunit;
using DurationFilter = Client.TeacherPlatform.Sections.Library.Library.DurationFilter;

namespace Tests.Classroom;

public sealed class ShellTests : ClassroomTest
{
    public ShellTests() => EnterAsGuest();

    [Fact]
    public void BreadCrumbsLeadBackAndASecondMoveIsDropped()
    {
        OpenFirstLevel();
        Open("PreviewButton");
        Assert.Equal("Courses > Blended lessons > Term 1 > Hello, everybody > Lesson 1", Trail);
        Open("BackArrow");
        Assert.Equal(Section.LevelLessonSelect, Navigation.CurrentSection);
        var links = Platform.Layout.BreadCrumbLinks;
        // Hits the first link, 50 units from the left edge of the text.
        Tap(PlaceOf(links.Transform.PointToWorld(new Vector3(links.UiRect.Rect.X + 50, 0, 0)), Platform.Layout.Camera));
        Settle();
        Assert.Equal("Courses", Trail);

        var completed = new Transient();
        Navigation.NavigateTo(Section.LibraryCategories, shouldClearBreadCrumbs: true);
        // Comes while the first move is still under way, so it is dropped. Its Transient must be
        // deleted all the same, or whoever waits for it would wait forever.
        Navigation.NavigateTo(Section.InspectClass, navigationCompleted: completed);
        Assert.False(completed.IsDeleted);
        Settle();
        Assert.Equal("Categories", Trail);
        Assert.True(completed.IsDeleted);
    }

    [Fact]
    public void TheOverlayStaysUntilTheLastPanelOrPopupHasGone()
    {
        var overlay = Platform.Layout.TPInputBlocker.SceneObject;
        Open("ProfileButton");
        var profile = Platform.SlidingPanelManager.GetAssignee(PanelSide.Top)!;
        // The reminder pushes the profile panel aside, and the popup then lies above both.
        Platform.DisplayNoClassAssignedReminder();
        var popup = GenericClassroomPopup.Show(Platform, "Title", "Message", null, null, null, closeAfterButtonPressed: true, hide2ndButton: false);
        Settle();
        Assert.False(profile.IsVisible);
        Open("Button2");
        Shot("reminder");
        // The popup has gone, but the reminder still needs the overlay.
        Assert.True(popup.IsDeleted && overlay.Active);
        Open("NotificationSlidingPanel/CloseButton");
        Assert.False(overlay.Active);

        // It was put on hold, and is now called back on its way out.
        Open("ProfileButton");
        // An object that slides along becomes a child of the panel during the movement. Showing
        // the panel again halfway must still return it to its former parent.
        var companion = Platform.NewSceneObject("Companion").Transform;
        var home = companion.Parent;
        profile.AddSlideWith(companion.SceneObject);
        profile.Hide();
        Assert.Equal(profile.Transform, companion.Parent);
        profile.Show(PanelSide.Top);
        Settle();
        Assert.Equal(home, companion.Parent);
        Assert.True(profile.IsActive && overlay.Active);
        // At rest, the panel hangs down from the top edge by exactly its own height.
        Assert.Equal(new Vector2(0, -profile.Rect.Size.Y), profile.Rect.AnchoredPosition);
    }

    [Fact]
    public void MessagesTakeTheDesignOfTheClassroomUnlessTheSetupIsOpen()
    {
        Assert.Equal(GenericPopup.PopupDesign.TeacherPlatform, GenericPopup.DetectPopupDesign());
        // Starts as null, so that a missing answer also fails the check.
        bool? answer = null;
        GenericPopup.Confirm("", "Really?", responded: isConfirmed => answer = isConfirmed);
        Open("Confirm");
        Assert.True(answer);
        ScreenManager.Overlay(new SetupFlow(Product.WrenfoldTeacherPlatform));
        Assert.Equal(GenericPopup.PopupDesign.SetupFlow, GenericPopup.DetectPopupDesign());
    }

    [Fact]
    public void AnotherKindOfEnglishKeepsThePageAndAnotherLanguageRestarts()
    {
        OpenFirstLevel();
        // Kept to tell the cases apart: a restart deletes this object, while a change within
        // English leaves it alive.
        var before = Platform;
        Open("CultureDisplayButton");
        TapText("English (US)");
        Open("ConfirmButton");
        Assert.Equal(Section.LevelLessonSelect, Navigation.CurrentSection);
        Assert.False(before.IsDeleted);

        Open("CultureDisplayButton");
        TapText("русский");
        Open("ConfirmButton");
        // Another language asks a second time, because it restarts the program.
        Tap("Confirm");
        // Both conditions are needed, as the old session is also in the running state until the
        // restart begins.
        GoOnUntil(() => before.IsDeleted && WrenfoldApp.State == ApplicationState.Running);
        UntilWelcomed();
        Assert.Equal("Курсы", Trail);
    }

    [Fact]
    public void TheFilterPanelReportsWhatWasTappedWhenItIsHidden()
    {
        var panel = SlidingPanelManager.Create<FilterSlidingPanel>(Platform, PanelSide.Right, autoShow: true);
        FilterSlidingPanel.FilterData? chosen = null;
        panel.OnApply += data => chosen = data;
        // The starting values matter: tapping "6 - 10" adds Group2 to Group1, and tapping "Games"
        // switches off the only chosen category.
        panel.SetFilters(
            new()
            {
                DurationFilter = DurationFilter.Group1,
                SearchString = "",
                ActivityCategory = new() { ["Songs and nursery rhymes to sing"] = false, ["Games"] = true },
            },
            includeAge: true, includeLibraryDuration: true);
        Settle();
        Open("AgeGroup2");
        TapText("6 - 10");
        TapText("Games");
        Open("SearchInputField");
        InputFeed.Type("cow ");
        Settle();
        Shot("filters");
        // The widest toggle is 170, even with a long category name among them.
        Assert.Equal(170, All("FilterToggle").Max(static toggle => toggle.Get<UiRect>()!.Size.X));
        // A tap beside the panel hides it, and only that raises OnApply.
        Tap(new Vector2(300, 300));

        Assert.Equal(AgeGroup.AgeGroup2, chosen!.AgeGroup);
        Assert.Equal(DurationFilter.Group1 | DurationFilter.Group2, chosen.DurationFilter);
        // The space typed at the end has been trimmed.
        Assert.Equal("cow", chosen.SearchString);
        Assert.DoesNotContain(true, chosen.ActivityCategory!.Values);
    }

    [Fact]
    public void EachWeekOfTheScheduleHasAHeaderOfItsOwn()
    {
        var now = Clock.Now.Date;
        var spring = new SchoolTerms { Name = "Spring", Start = new DateTime(2030, 1, 9), End = new DateTime(2030, 3, 1) };
        var inTerm = WeeksOf([spring], new(2030, 1, 12), new(2030, 1, 13), new(2030, 3, 1, 9, 0, 0));
        Assert.Equal(["Spring, week 1", "Spring, week 2", "Spring, week 8"], inTerm);
        // Distinct compares the weeks and not their headers, so "Later" appears twice: once for
        // days 14 and 20, once for day 21.
        var withoutTerms = WeeksOf([], now, now.AddDays(6), now.AddDays(7), now.AddDays(14), now.AddDays(20), now.AddDays(21));
        Assert.Equal(["This week", "Next week", "Later", "Later"], withoutTerms);

        static IEnumerable<string> WeeksOf(List<SchoolTerms> terms, params DateTime[] days) =>
            days.Select(day => ScheduleWeek.Of(day, terms)).Distinct().Select(static week => week.Header);
    }

    [Fact]
    public void ASingleCardStandsUpperLeftAndAnEmptyCategoryHasItsTitle()
    {
        var level = new CourseNode { Name = "Only one", LessonCollection = new LessonCollectionNode { Title = "Only one" } };
        Navigation.NavigateTo(new NavigationPackage { Section = Section.LevelSelect, CourseNode = new CourseNode { SubNodes = [level] } });
        Settle();
        Shot("one-level");
        // A single card must keep to the left half instead of moving to the centre.
        Assert.InRange(PlaceOf(Find("LevelIcon")).X, 0, GameCanvas.ReferenceResolution.X / 2);

        var empty = new CurriculumLibraryCategory { DisplayName = "Puppets" };
        Navigation.NavigateTo(new NavigationPackage { Section = Section.Library, ActivityCategory = empty });
        Settle();
        Shot("empty-category");
        Assert.True(Shows("Puppets"));
        Assert.Empty(All("LibraryActivity"));
    }

    [Fact]
    public void EveryActivityOfTheLibraryCanBeStarted()
    {
        var activities = CollectionManager.CurriculumObjects.OfType<CurriculumLibraryData>().Single().Categories.SelectMany(ActivitiesOf).ToList();
        // Guards the next check, which would pass on an empty list.
        Assert.True(activities.Count > 100);
        Assert.DoesNotContain(activities, static activity => !activity.IsValid());

        // Goes down through the subcategories at any depth.
        static IEnumerable<ClassroomActivity> ActivitiesOf(CurriculumLibraryCategory category) =>
            category.Activities.Concat(category.SubCategories.SelectMany(ActivitiesOf));
    }

    [Fact]
    public void ASectionThatFailsToShowLeavesTheTeacherWhereSheWas()
    {
        OpenFirstLevel();
        // Remembered to show that neither failed move below adds to the trail or shortens it.
        var trail = Trail;
        // It has no lessons to show.
        Navigation.NavigateTo(Section.LevelLessonSelect);
        Settle();
        Assert.NotEmpty(TakeErrors());
        // This section fails as well, since no lesson is passed along.
        Navigation.NavigateTo(Section.LessonPreview);
        Settle();
        Assert.NotEmpty(TakeErrors());
        Assert.Equal(trail, Trail);
        Assert.Equal(Section.LevelLessonSelect, Navigation.CurrentSection);

        var completed = new Transient();
        // This one throws at once instead of logging an error, and still has to delete the
        // Transient.
        Assert.Throws<InvalidOperationException>(() => Navigation.NavigateTo(Section.AdminSection, navigationCompleted: completed));
        Assert.True(completed.IsDeleted);
        // A failed move must not block the navigation for those that follow.
        Open("TabButtons/Library");
        Assert.Equal("Categories", Trail);
    }

    [Fact]
    public void AConfirmationGrowsWithItsTextToFourTimesItsHeight()
    {
        // The height with one line is the measure for the other two: ten lines add at least 100
        // but no more than double it, and a hundred lines stop at exactly four times.
        var height = HeightWith(lines: 1);
        Assert.InRange(HeightWith(lines: 10), height + 100, height * 2);
        Assert.Equal(height * 4, HeightWith(lines: 100));

        float HeightWith(int lines)
        {
            var popup = TPConfirmationPopup.ShowConfirmation("", string.Join('\n', Enumerable.Repeat("Are you sure?", lines)), null, null, null);
            Settle();
            Shot($"confirmation-{lines}");
            var size = popup.Layout.WindowRect.Size;
            // Deleted after its size was read, so that the popups do not pile up between
            // measurements.
            popup.Delete();
            return size.Y;
        }
    }
}
