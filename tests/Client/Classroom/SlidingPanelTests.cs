/*
 * Checks how sliding panels, popups and the loading spinner share the overlays that cover the
 * page. Panels are tracked by the side they slide in from, and an overlay must stay until the last
 * one that needs it is closed. The constructor enters as a guest before each test, and the filter
 * tests build their panel through ShowFilters.
 */
using System.Linq;
using System.Numerics;
using Client.TeacherPlatform;
using Client.TeacherPlatform.Sections.Library;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;
using Velmont.Wrenfold.Shared.Classroom;
using Xunit;
using DurationFilter = Client.TeacherPlatform.Sections.Library.Library.DurationFilter;

namespace Tests.Classroom;

public sealed class SlidingPanelTests : ClassroomTestBase
{
    public SlidingPanelTests() => EnterAsGuest();

    [Fact]
    public void SlidingPanelOverlayStaysUntilTheLastPanelOrPopupIsClosed()
    {
        var overlay = Platform.Layout.TPInputBlocker.SceneObject;
        Open("ProfileButton");
        // Fetched while the profile is open, because the reminder and the popup that follow push
        // it out of view.
        var profile = Platform.SlidingPanelManager.GetAssignee(PanelSide.Top)!;
        Platform.DisplayNoClassAssignedReminder();
        var popup = GenericClassroomPopup.Show(Platform, "Title", "Message", null, null, null, closeAfterButtonPressed: true, hide2ndButton: false);
        Settle();
        Assert.False(profile.IsVisible);
        Open("Button2");
        Shot("reminder");
        Assert.True(popup.IsDeleted);
        // The popup is gone, but the reminder's panel is still open and keeps the overlay up.
        Assert.True(overlay.Active);
        Open("NotificationSlidingPanel/CloseButton");
        Assert.False(overlay.Active);
    }

    [Fact]
    public void SpinnerDimsThePageAndLeavesTheOverlayOfAnOpenPopup()
    {
        LoadingIcon.UseIcon(Platform.SpinnerLoadingIcon);
        var loading = Platform.NewTransient();
        LoadingIcon.Show(loading);
        Assert.True(Platform.HighlightOverlay.Active);
        Shot("spinner");
        // Deleting the transient is what ends the loading, as the spinner was shown on its behalf.
        loading.Delete();
        Assert.False(Platform.HighlightOverlay.Active);

        loading = Platform.NewTransient();
        LoadingIcon.Show(loading);
        // Opened while the spinner is still up, so both want the overlay. The end of the loading
        // must leave it to the popup.
        var popup = TPConfirmationPopup.ShowConfirmation("Title", "Message", null, null, null);
        loading.Delete();
        Assert.True(Platform.HighlightOverlay.Active);
        popup.Hide();
        Assert.False(Platform.HighlightOverlay.Active);
    }

    [Fact]
    public void SlidingPanelReturnsWithItsCompanionsWhileItIsStillSlidingOut()
    {
        Open("ProfileButton");
        var profile = Platform.SlidingPanelManager.GetAssignee(PanelSide.Top)!;
        var companion = Platform.NewSceneObject("Companion").Transform;
        var home = companion.Parent;
        profile.AddSlideWith(companion.SceneObject);
        profile.Hide();
        Assert.Equal(profile.Transform, companion.Parent);
        // There is no Settle after Hide, so the panel is called back in the middle of its slide.
        // The companion, which Hide had moved under the panel, must return to its former parent.
        profile.Show(PanelSide.Top);
        Settle();
        Assert.Equal(home, companion.Parent);
        Assert.True(profile.IsActive);
        Assert.True(Platform.Layout.TPInputBlocker.SceneObject.Active);
        // A panel from the top rests lower by its own height: one 400 high ends at (0, -400).
        Assert.Equal(new Vector2(0, -profile.Rect.Size.Y), profile.Rect.AnchoredPosition);
    }

    [Fact]
    public void FilterSlidingPanelAppliesItsSelectionWhenItIsHidden()
    {
        FilterSlidingPanel.FilterData? chosen = null;
        ShowFilters("Songs", "Games").OnApply += data => chosen = data;
        Open("AgeGroup2");
        TapText("6 - 10");
        TapText("Games");
        Open("SearchInputField");
        // The space at the end must be trimmed, as the search string arrives as "cow".
        InputFeed.Type("cow ");
        Settle();
        Shot("filters");
        Assert.Null(chosen);
        var besideThePanel = new Vector2(300, 300);
        Tap(besideThePanel);

        Assert.Equal(AgeGroup.AgeGroup2, chosen!.AgeGroup);
        // Group1 was selected from the start and the tap on "6 - 10" adds Group2.
        Assert.Equal(DurationFilter.Group1 | DurationFilter.Group2, chosen.DurationFilter);
        Assert.Equal("cow", chosen.SearchString);
        // Games was selected from the start, being the last category, so the tap switched it off
        // and none is left.
        Assert.DoesNotContain(true, chosen.ActivityCategory!.Values);
    }

    [Fact]
    public void FilterSlidingPanelLimitsTheWidthOfItsFilters()
    {
        const float MostFilterWidth = 170;
        ShowFilters("Songs and nursery rhymes to sing");
        // Comparing for equality shows that the long name reaches the limit and is held there.
        Assert.Equal(MostFilterWidth, All("FilterToggle").Max(static toggle => toggle.Get<UiRect>()!.Size.X));
    }

    /// <summary>Shows a panel with some categories, of which the last is selected.</summary>
    private FilterSlidingPanel ShowFilters(params string[] categories)
    {
        var panel = SlidingPanelManager.Create<FilterSlidingPanel>(Platform, PanelSide.Right, autoShow: true);
        // Names must differ, as ToDictionary throws on a duplicate. "Songs", "Games" gives false
        // for Songs and true for Games.
        panel.SetFilters(
            new()
            {
                DurationFilter = DurationFilter.Group1,
                SearchString = "",
                ActivityCategory = categories.ToDictionary(static name => name, name => name == categories[^1]),
            },
            includeAge: true, includeLibraryDuration: true);
        Settle();
        return panel;
    }
}
