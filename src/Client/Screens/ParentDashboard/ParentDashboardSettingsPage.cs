/*
 * Lets parents change languages, play time and the child's name, and log out. SetActive(true) sets
 * up fresh controls, and a correct answer to the parents' question leads to OnAuthorised, which
 * saves the play time and, once that is confirmed, the name. A change of language takes another
 * path, through a popup in ChangeLanguage. Neither it nor logging out restarts anything here:
 * Restart only leaves the request on the dashboard.
 */
using System.Collections;
using Client.Account;
using Client.Layouts.Screens.ParentDashboard.ParentDashboardSettingsPage;
using Client.Localisation;
using Client.Screens.Common;
using Client.Screens.GenderSelect;
using Tech.Engine;
using Tech.Flow;
using Tech.General;

namespace Client.ParentDashboard;

/// <summary>
/// The dashboard page for settings. Languages can be changed directly, but the child's name and play time only after the question for parents.
/// </summary>
public sealed class ParentDashboardSettingsPage(Scope scope, ParentDashboardScreen dashboard) : ParentDashboardPage(scope, dashboard)
{
    private readonly CultureSelector _cultureSelectorMaster = new(scope, LocalisationManager.ActiveLanguages);
    private readonly CultureDisplayButton _cultureButton = new(scope, isWhite: false);
    private ParentDashboardSettingsPageLayout _layout = null!;
    private PlayTimeSettingDisplay? _timeSetter;
    private ParentAuthorisationDisplay? _question;
    /// <summary>
    /// The answer to the latest request to save, kept so that OnAuthorised does not start a second
    /// one while it exists.
    /// </summary>
    private Future<GenericPopup.ResponseState>? _confirmation;

    public override object PrefabKey => Assets.Screens.ParentDashboard.ParentDashboardSettingsPage;

    private static IAvatarData Avatar => Pellora.WorldService!.Avatar;

    /// <summary>Shows or hides the page. Each time it is shown, it discards unsaved changes.</summary>
    public override void SetActive(bool active)
    {
        base.SetActive(active);
        if (!active)
            return;
        // The old controls hold unsaved state and use the same layout objects, so they are deleted
        // before new ones are built. Hiding the page leaves them until it is next shown.
        _timeSetter?.Delete();
        _timeSetter = new PlayTimeSettingDisplay(_layout.TimeSetterSceneObject, Scope);
        _question?.Delete();
        _question = new ParentAuthorisationDisplay(_layout.ParentAuthorisationDisplay, Scope) { OnQuestionCorrectCallback = OnAuthorised };
        ShowStoredName();
    }

    /// <summary>A routine that asks for confirmation, and then restarts the program in another language.</summary>
    public IEnumerator ChangeLanguage(Language language)
    {
        if (language == LocalisationManager.Language)
            yield break;
        // Stays false if the popup ends without confirmation, and then neither the language nor
        // the flow changes.
        var isConfirmed = false;
        yield return GenericPopup.Confirm(
            "", Strings.Options.ChangeLanguage.ConfirmBlurb, Strings.Options.ChangeLanguageText, confirmed: () => isConfirmed = true);
        if (!isConfirmed)
            yield break;
        // Set before the restart is requested, so that the new language is in place when the
        // request is seen.
        LocalisationManager.SetLanguage(language, setByUser: true);
        Restart(logout: false);
    }

    public void Restart(bool logout) => Dashboard.NextPremiumFlow = logout ? PremiumWorldFlow.Logout : PremiumWorldFlow.Restart;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new ParentDashboardSettingsPageLayout(SceneObject);
        _layout.LogoImage.Sprite = Branding.VerticalWhiteBg;
        _layout.LogOutButton.Clicked += () => Restart(logout: true);
        _cultureButton.Instantiate();
        _cultureButton.SetParentAndReset(_layout.LanguagePlaceholder);
        _cultureButton.Click += ShowCultureSelector;

        var field = _layout.AvatarInputField;
        _layout.AvatarNameOutline.Enabled = false;
        field.GainedFocus += () => _layout.AvatarNameOutline.Enabled = true;
        field.LostFocus += () => _layout.AvatarNameOutline.Enabled = false;
        field.Changed += OnNameEdited;
    }

    private static void SaveName(string name)
    {
        // With "Mia" stored, both "" and "Mia" return here, and only a different name such as
        // "Lea" is written and saved.
        if (name.Length == 0 || name == Avatar.StudentData.Name)
            return;
        Avatar.StudentData.Name = name;
        Avatar.Save(Avatar.StudentData);
    }

    private void ShowStoredName() => _layout.AvatarInputField.Text = Avatar.StudentData.Name ?? "";

    private void OnNameEdited(string name)
    {
        // A stored name is shown unchanged, even if it contains characters that are not allowed here.
        if (name != Avatar.StudentData.Name)
            _layout.AvatarInputField.Text = GenderSelectScreen.GetValidName(name).UppercaseFirst();
    }

    private void ShowCultureSelector()
    {
        var selector = _cultureSelectorMaster.Clone();
        // A language has to be confirmed and needs a restart, so it runs as a coroutine. The
        // teaching culture below is applied at once.
        selector.CultureSelected += language => NewCoroutine(() => ChangeLanguage(language));
        selector.TeacherCultureSelected += static culture =>
            LocalisationManager.SetTeachingCulture(culture, refresh: true, setByUser: true, setDevicePrefs: true);
    }

    private void OnAuthorised()
    {
        if (IsNotNullAndNotDeleted(_confirmation))
            return;
        // SetActive creates the time setter together with the question that calls this method, so
        // it is not null here.
        _confirmation = _timeSetter!.SaveCurrentSetPlayTime();
        _confirmation.Arrived += response =>
        {
            // The answer can arrive after the page is deleted, when its input field must no longer
            // be used.
            if (IsDeleted)
                return;
            if (response.Value == GenericPopup.ResponseState.Confirmed)
                SaveName(_layout.AvatarInputField.Text);
            // Runs after any answer. If the save was not confirmed or the field was empty, the
            // typed text gives way to the stored name.
            ShowStoredName();
        };
    }
}
