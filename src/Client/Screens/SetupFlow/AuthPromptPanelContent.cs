/*
 * Shows two buttons and an error text, and passes clicks on through YesClicked and NoClicked
 * without deciding anything about signing in itself. PostInstantiate builds the layout that the
 * other members reach into, so they can be used only after instantiation.
 */
using System;
using Client.Layouts.Screens.SetupFlow.AuthPrompt;
using Client.Localisation;
using Tech.Engine;

namespace Client.Screens.SetupFlow;

/// <summary>The buttons to sign in or to continue without an account, with the error message of the last attempt to sign in.</summary>
public sealed class AuthPromptPanelContent(Scope scope) : Physical(scope)
{
    private AuthPromptLayout _layout = null!;

    public event Action? YesClicked;

    public event Action? NoClicked;

    public override object PrefabKey => Assets.Screens.SetupFlow.AuthPrompt;

    public string ErrorMessage
    {
        get => _layout.ErrorText.Text;
        set => _layout.ErrorText.Text = value;
    }

    public bool Interactible
    {
        set
        {
            _layout.YesButton.Interactable = value;
            _layout.NoButton.Interactable = value;
        }
    }

    public void ShowPrompt(bool shouldShow) => _layout.PromptContentSceneObject.Active = shouldShow;

    public void RelocaliseContent()
    {
        _layout.YesText.SetTextAndRelocaliseFont(Strings.SetupFlow.Auth.OnlineLoginText);
        _layout.NoText.SetTextAndRelocaliseFont(Strings.SetupFlow.Auth.OfflineLoginText);
        // No new text is assigned here, so a message that is already shown keeps its wording when
        // the language changes.
        _layout.ErrorText.LoadStyle();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new AuthPromptLayout(SceneObject);
        _layout.YesButton.Clicked += () => YesClicked?.Invoke();
        _layout.NoButton.Clicked += () => NoClicked?.Invoke();
        _layout.ErrorText.Text = "";
        RelocaliseContent();
        LocalisationManager.LanguageChangedAndLoaded += RelocaliseContent;
        // The event is static and would otherwise go on calling RelocaliseContent after this
        // object has been deleted.
        Deleted += _ => LocalisationManager.LanguageChangedAndLoaded -= RelocaliseContent;
    }
}
