/*
 * Wraps the email field and its error text for the panel that owns them. The properties read the
 * layout that PostInstantiate creates, so they work only after instantiation. Validation of the
 * whole address and the choice of error message are left to the owner.
 */
using Client.Layouts.Screens.SetupFlow.EmailOffer;
using Client.Localisation;
using GameEngine;
using Tech.Engine;

namespace Client.Screens.SetupFlow;

/// <summary>The input field for an email address, which accepts no whitespace, and its error message.</summary>
public sealed class EmailOfferPanelContent(Scope scope) : Physical(scope)
{
    private EmailOfferLayout _layout = null!;

    public override object PrefabKey => Assets.Screens.SetupFlow.EmailOffer;

    public string Email
    {
        get => InputField.Text;
        set => InputField.Text = value;
    }

    public string Error
    {
        get => _layout.ErrorText.Text;
        set => _layout.ErrorText.Text = value;
    }

    public UiInputField InputField => _layout.InputField;

    public TeacherDashboardText InputText => _layout.InputText;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new EmailOfferLayout(SceneObject);
        // Returning the null character drops the typed one, so a space never enters the text while
        // typing.
        InputField.Validator = static (_, _, typed) => char.IsWhiteSpace(typed) ? '\0' : typed;
        Error = "";
        SetTexts();
        LocalisationManager.LanguageChangedAndLoaded += SetTexts;
        Deleted += _ => LocalisationManager.LanguageChangedAndLoaded -= SetTexts;
    }

    private void SetTexts()
    {
        // The typed address and the error keep their text; only the title is translated again.
        InputText.LoadStyle();
        _layout.ErrorText.LoadStyle();
        _layout.EmailTitle.SetTextAndRelocaliseFont(Strings.Common.Email);
    }
}
