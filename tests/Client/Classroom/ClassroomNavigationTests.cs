/*
 * Drives the classroom's navigation as a guest, partly by taps and partly by direct requests, and
 * compares the breadcrumb trail and the current section with what is expected. A navigation goes
 * on after the call that requests it, so the tests call Settle before they look at its result.
 * Some requests deliberately lack the data that their section needs, to show that a failed page
 * leaves the trail as it was. The banner and two sparse pages are checked too.
 */
using System;
using System.Numerics;
using Client.TeacherPlatform;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Xunit;

namespace Tests.Classroom;

public sealed class ClassroomNavigationTests : ClassroomTestBase
{
    public ClassroomNavigationTests() => EnterAsGuest();

    [Fact]
    public void ClassroomNavigationFollowsBreadCrumbs()
    {
        OpenFirstLevel();
        Open("PreviewButton");
        Assert.Equal("Courses > Blended lessons > Term 1 > Hello, everybody > Lesson 1", Trail);
        Open("BackArrow");
        Assert.Equal(Section.LevelLessonSelect, Navigation.CurrentSection);
        var links = Platform.Layout.BreadCrumbLinks;
        // The first crumb, "Courses", is at the left end of the trail.
        Tap(PlaceOf(links.Transform.PointToWorld(new Vector3(links.UiRect.Rect.X + 50, 0, 0)), Platform.Layout.Camera));
        Settle();
        Assert.Equal("Courses", Trail);
        Assert.Equal(Section.LevelSelect, Navigation.CurrentSection);
    }

    [Fact]
    public void ClassroomNavigationIgnoresASecondRequest()
    {
        var completed = new Transient();
        Navigation.NavigateTo(Section.LibraryCategories, shouldClearBreadCrumbs: true);
        // The first navigation is still under way here, so this request is dropped. Its transient
        // is deleted in the end nevertheless, so that a caller waiting for it isn't left hanging.
        Navigation.NavigateTo(Section.InspectClass, navigationCompleted: completed);
        Assert.False(completed.IsDeleted);
        Settle();
        Assert.Equal("Categories", Trail);
        Assert.True(completed.IsDeleted);
    }

    [Fact]
    public void ClassroomBannerReturnsWhileItIsStillSlidingAway()
    {
        var banner = Navigation.Banner.SceneObject.Get<UiRect>()!;
        var place = banner.AnchoredPosition;
        Navigation.Banner.Display(Banner.DisplayType.Hidden);
        Wait(0.1f);
        Assert.NotEqual(place, banner.AnchoredPosition);
        Navigation.Banner.Display(Banner.DisplayType.Banner, isInstant: true);
        // The half second would let a leftover slide move the banner again, so the place must hold
        // even after the instant return.
        Wait(0.5f);
        Assert.Equal(place, banner.AnchoredPosition);
    }

    [Fact]
    public void ClassroomShowsASingleLevelOnTheLeft()
    {
        var level = new CourseNode { Name = "Only one", LessonCollection = new LessonCollectionNode { Title = "Only one" } };
        // The course node has one level only, which must stand in the left half of the canvas.
        Navigation.NavigateTo(new NavigationPackage { Section = Section.LevelSelect, CourseNode = new CourseNode { SubNodes = [level] } });
        Settle();
        Shot("one-level");
        Assert.InRange(PlaceOf(Find("LevelIcon")).X, 0, GameCanvas.ReferenceResolution.X / 2);
    }

    [Fact]
    public void ClassroomShowsTheTitleOfAnEmptyCategory()
    {
        // The category is given neither activities nor subcategories, so only its title can show.
        var empty = new CurriculumLibraryCategory { DisplayName = "Puppets" };
        Navigation.NavigateTo(new NavigationPackage { Section = Section.Library, ActivityCategory = empty });
        Settle();
        Shot("empty-category");
        Assert.True(Shows("Puppets"));
        Assert.Empty(All("LibraryActivity"));
    }

    [Fact]
    public void ClassroomNavigationStaysWhereItIsWhenASectionFailsToOpen()
    {
        OpenFirstLevel();
        var trail = Trail;
        // Both sections fail, because the request names no lessons to show.
        Navigation.NavigateTo(Section.LevelLessonSelect);
        Settle();
        ClaimErrors("LessonSelectSection");
        Navigation.NavigateTo(Section.LessonPreview);
        Settle();
        ClaimErrors("LessonPreview");
        Assert.Equal(trail, Trail);
        Assert.Equal(Section.LevelLessonSelect, Navigation.CurrentSection);

        // One message tells the teacher about both pages.
        Open("NotificationSlidingPanel/CloseButton");
        // The tap would have no effect if the failed requests had left the navigation busy.
        Open("TabButtons/Library");
        Assert.Equal("Categories", Trail);
    }

    [Fact]
    public void ClassroomNavigationKeepsItsTrailWhenAnEarlierPageFailsToOpen()
    {
        OpenFirstLevel();
        var trail = Trail;
        // GoBack from Categories leads to this step, which names no lessons and so can't open. The
        // step it started from must therefore stay at the end of the trail.
        Navigation.BreadCrumbs.Add(new NavigationPackage { Section = Section.LevelLessonSelect, OverrideBreadCrumbsName = "Broken" });
        Navigation.BreadCrumbs.Add(new NavigationPackage { Section = Section.LibraryCategories });
        Navigation.BreadCrumbs.GoBack();
        Settle();
        ClaimErrors("LessonSelectSection");
        Assert.Equal(trail + " > Broken > Categories", Trail);
    }

    [Fact]
    public void ClassroomNavigationCompletesARequestForASectionWithoutAPage()
    {
        var completed = new Transient();
        // The exception reaches the caller directly, without a Settle, and the transient must be
        // deleted all the same.
        Assert.Throws<InvalidOperationException>(() => Navigation.NavigateTo(Section.AdminSection, navigationCompleted: completed));
        Assert.True(completed.IsDeleted);
    }
}
