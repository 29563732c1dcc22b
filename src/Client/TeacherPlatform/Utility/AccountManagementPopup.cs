/*
 * Fills a popup with the signed-in account's name and user name, and lets the user pick a video
 * quality that is kept in the device preferences. Initialize loads a master, and Create later
 * clones that master into the platform's popup container and shows the clone. PostInstantiate
 * binds the layout and wires the buttons, so the members that touch the layout work only after it
 * has run.
 */
using System;
using Client.Account;
using Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.AccountManagementPopup;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Prefabs = Client.Assets.Screens.TeacherPlatform.Common_.Prefabs;

namespace Client.TeacherPlatform.Utility;

/// <summary>Shows the teacher's account. Passwords and schools are managed on the web, so their buttons are hidden. Nothing opens it at present.</summary>
public sealed class AccountManagementPopup(Scope scope) : BasePopup(scope)
{
    private const string QualityKey = "VideoQuality";

    private AccountManagementPopupLayout _layout = null!;

    public override object PrefabKey => Prefabs.AccountManagementPopup;

    /// <summary>Creates and loads the master.</summary>
    /// <returns>A transient that ends when the master has loaded.</returns>
    public static Transient Initialize(Scope scope)
    {
        var master = new AccountManagementPopup(scope);
        return scope.NewCoroutine(master.Load);
    }

    /// <summary>
    /// The transient from Initialize must have ended first, because Show asserts that the popup is
    /// instantiated. The platform instance, its master and its popup container must exist too.
    /// </summary>
    public static AccountManagementPopup Create()
    {
        var platform = TeacherPlatform.Instance!;
        var popup = Clone(platform.FindMaster<AccountManagementPopup>()!, platform.PopupsContainer!);
        popup.Show();
        return popup;
    }

    /// <summary>Opens the school's administration page. This program has no such page, so the button is hidden.</summary>
    public void ManageSchool()
    {
        // Hide only starts the closing animation, so the navigation does not wait for the popup to
        // shrink.
        Hide();
        TeacherPlatform.Instance!.Navigation.NavigateTo(Section.AdminSection, shouldClearBreadCrumbs: true);
    }

    public void ToggleVideoQualityVisibility(bool isVisible) => _layout.VideoQualitySceneObject.Active = isVisible;

    public void ChangeQuality(VideoQuality quality)
    {
        if (Enum.IsDefined(quality))
        {
            ShowSelection(_layout.LowImage, _layout.LowText, quality == VideoQuality.Low);
            ShowSelection(_layout.MediumImage, _layout.MediumText, quality == VideoQuality.Medium);
            ShowSelection(_layout.HighImage, _layout.HighText, quality == VideoQuality.High);
        }

        // The choice is stored by its enum name, so renaming a member changes the text that is
        // written.
        DevicePrefs.SetString(QualityKey, quality.ToString());
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new AccountManagementPopupLayout(SceneObject);
        // Without an account both fields stay empty, but the classroom service itself must exist.
        var account = Pellora.ClassroomService!.Account;
        _layout.UserName.Text = RichText.Escape(account?.Name ?? "");
        _layout.Email.Text = RichText.Escape(account?.UserName ?? "");
        _layout.Password.SceneObject.Active = false;
        _layout.ManageSchoolButton.SceneObject.Active = false;
        _layout.ChangePasswordButton.SceneObject.Active = false;
        _layout.ManageSchoolButton.OnClick += ManageSchool;
        _layout.CloseWindowButton.OnClick += Hide;
        _layout.LowButton.OnClick += () => ChangeQuality(VideoQuality.Low);
        _layout.MediumButton.OnClick += () => ChangeQuality(VideoQuality.Medium);
        _layout.HighButton.OnClick += () => ChangeQuality(VideoQuality.High);
        // The quality buttons are wired above, yet stay out of sight until this method is called
        // with true.
        ToggleVideoQualityVisibility(false);
    }

    private static void ShowSelection(UiImage image, TeacherDashboardText text, bool isSelected)
    {
        image.Color = TeacherPlatformColours.GetColor(isSelected ? FontColour.GrapePurple : FontColour.White);
        text.SetStyle(isSelected ? nameof(TeacherPlatformStyles.ButtonFilled) : nameof(TeacherPlatformStyles.AppBody));
    }
}
