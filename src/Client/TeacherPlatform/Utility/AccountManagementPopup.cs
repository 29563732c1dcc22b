using Client.Account;
using Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.AccountManagementPopup;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Prefabs = Client.Assets.Screens.TeacherPlatform.Common_.Prefabs;

namespace Client.TeacherPlatform.Utility;

/// <summary>Shows who is logged in. Passwords and schools are managed on the web, so their buttons stay hidden.</summary>
public sealed class AccountManagementPopup(Scope scope) : BasePopup(scope)
{
    private const string QualityKey = "VideoQuality";

    private static AccountManagementPopup? _master;

    private AccountManagementPopupLayout _layout = null!;

    public override object PrefabKey => Prefabs.AccountManagementPopup;

    /// <returns>The loading of the master.</returns>
    public static Transient Initialize(Scope scope) => scope.NewCoroutine((_master = new AccountManagementPopup(scope)).Load);

    public static AccountManagementPopup Create()
    {
        var popup = Clone(_master!, TeacherPlatform.Instance!.PopupsContainer!);
        popup.Show();
        return popup;
    }

    /// <summary>Leads to the page where a school is managed. This program has none, so the button stays hidden.</summary>
    public void ManageSchool()
    {
        Hide();
        TeacherPlatform.Instance!.Navigation.NavigateTo(Section.AdminSection, shouldClearBreadCrumbs: true);
    }

    public void ToggleVideoQualityVisibility(bool isVisible) => _layout.VideoQualitySceneObject.Active = isVisible;

    public void ChangeQuality(VideoQuality quality)
    {
        Mark(_layout.LowImage, _layout.LowText, quality == VideoQuality.Low);
        Mark(_layout.MediumImage, _layout.MediumText, quality == VideoQuality.Medium);
        Mark(_layout.HighImage, _layout.HighText, quality == VideoQuality.High);
        DevicePrefs.SetString(QualityKey, quality.ToString());
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new AccountManagementPopupLayout(SceneObject);
        var account = Pellora.ClassroomService!.Account;
        _layout.UserName.Text = RichText.Escape(account?.Name ?? "");
        _layout.Email.Text = RichText.Escape(account?.UserName ?? "");
        _layout.Password.SceneObject.Active = _layout.ManageSchoolButton.SceneObject.Active = _layout.ChangePasswordButton.SceneObject.Active = false;
        _layout.ManageSchoolButton.OnClick += ManageSchool;
        _layout.CloseWindowButton.OnClick += Hide;
        _layout.LowButton.OnClick += () => ChangeQuality(VideoQuality.Low);
        _layout.MediumButton.OnClick += () => ChangeQuality(VideoQuality.Medium);
        _layout.HighButton.OnClick += () => ChangeQuality(VideoQuality.High);
        ToggleVideoQualityVisibility(false);
    }

    private static void Mark(UiImage image, TeacherDashboardText text, bool isChosen)
    {
        image.Color = TeacherPlatformColours.GetColor(isChosen ? FontColour.GrapePurple : FontColour.White);
        text.SetStyle(isChosen
            ? TeacherPlatformStyles.GetFieldName(() => TeacherPlatformStyles.ButtonFilled)
            : TeacherPlatformStyles.GetFieldName(() => TeacherPlatformStyles.AppBody));
    }
}
