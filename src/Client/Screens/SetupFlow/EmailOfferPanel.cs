/*
 * Offers an email field with a send and a skip button, in place of the usual continue and back.
 * Sending runs OnSubmit, which starts RegisterEmailAddress; that routine validates the address,
 * posts it through Send, and moves on only after a 200 response. Skipping moves on without a
 * request. While _submission is alive, input is disabled and both handlers do nothing.
 */
using System.Collections;
using System.Net;
using System.Net.Http;
using System.Text;
using System.Threading.Tasks;
using Client.Account;
using Client.Localisation;
using EngineWidgets;
using Tech.Engine;
using Tech.Flow;
using Tech.Pellora;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.Screens.SetupFlow;

/// <summary>The setup panel that asks users in Thailand without an account for an email address, which is optional.</summary>
public sealed class EmailOfferPanel : SetupFlowPanel
{
    private const string ThaiRegionCode = "TH";

    private readonly EmailOfferPanelContent _content;
    /// <summary>
    /// Null until the first attempt, and then the coroutine of the latest one, which may already be
    /// deleted.
    /// </summary>
    private Transient? _submission;

    public EmailOfferPanel(Scope scope, SetupFlowSettings settings) : base(scope, settings) => _content = new EmailOfferPanelContent(scope);

    public override bool Interactable
    {
        get => base.Interactable;
        set
        {
            base.Interactable = value;
            _content.InputField.Interactable = value;
        }
    }

    private bool IsSubmitting => Transient.IsNotNullAndNotDeleted(_submission);

    public static bool ValidateEmail(string email)
    {
        // This check comes first because it also rules out null before the calls on the string.
        if (string.IsNullOrWhiteSpace(email) || email.Contains(' ') || email.Contains('\t'))
            return false;
        var parts = email.Split('@');
        return parts.Length == 2 && parts[0].Length >= 2 && parts[1].Contains('.') && parts[1].Split('.')[^1].Length >= 2;
    }

    public override bool ShouldInstantiate() => !AuthPromptPanel.IsSignedIn;

    /// <summary>Whether to ask for the address. Without a backend, it could not be sent.</summary>
    public override bool ShouldDisplay() =>
        UserRegion.RegionSetByUser == ThaiRegionCode
        && Pellora.BaseService is { IsOffline: true }
        && !DevicePrefKeys.IsPotentialB2B
        && AuthPromptPanel.HasBackend;

    public override void SetContinueActive(bool active)
    {
        base.SetContinueActive(active);
        Layout.ContinueButtonLabel.SetTextAndRelocaliseFont(Strings.SetupFlow.Offer.Send);
        // The base class has connected the button to the next panel.
        Layout.ContinueButton.ClearClicked();
        // Clearing first also keeps repeated calls from adding OnSubmit twice, which would run it
        // twice per click.
        Layout.ContinueButton.Clicked += OnSubmit;
    }

    /// <summary>Shows or hides the back button, which skips this panel.</summary>
    public override void SetBackActive(bool active)
    {
        base.SetBackActive(active);
        Layout.BackButtonLabel.SetTextAndRelocaliseFont(Strings.Common.Skip);
        // The base class has connected the button to the previous panel.
        Layout.BackButton.ClearClicked();
        Layout.BackButton.Clicked += OnSkip;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        SetAndRelocaliseText();
        // The base class has already subscribed its own handler, which sets the labels to the
        // continue and back texts. This one is added later, so it runs afterwards and restores the
        // send and skip texts.
        LocalisationManager.LanguageChangedAndLoaded += SetAndRelocaliseText;
        Deleted += _ => LocalisationManager.LanguageChangedAndLoaded -= SetAndRelocaliseText;
        _content.Instantiate();
        _content.SetParentAndReset(Layout.Content.Transform);
        _content.InputField.Get<TraversableInput>()!.FinalEngineButton = Layout.ContinueButton;
        // Installs the submit handler. The wizard itself calls only SetBackActive before a panel
        // slides in, so without this line the button would keep its default action.
        SetContinueActive(true);
        SetBackActive(true);
    }

    private static async Task<HttpStatusCode> Send(MarketingEmail email)
    {
        var service = Pellora.AddressOf(PelloraAuthSequence.GetPelloraEndpoint(WrenfoldApp.BuildManifest.Product));
        using var client = new HttpClient(CertificateHandler.NewConnection());
        using var body = new StringContent(RecordJson.Write(email), Encoding.UTF8, "application/json");
        // The service address ends with a slash, and the backend expects the second one as well.
        using var response = await client.PostAsync(service + "/marketing/SendLarkmoorEmail", body).ConfigureAwait(false);
        // An error status does not throw here but is returned for the caller to check.
        return response.StatusCode;
    }

    private void SetAndRelocaliseText()
    {
        Layout.Header.SetTextAndRelocaliseFont(Strings.SetupFlow.Offer.Message);
        Layout.ContinueButtonLabel.SetTextAndRelocaliseFont(Strings.SetupFlow.Offer.Send);
        Layout.BackButtonLabel.SetTextAndRelocaliseFont(Strings.Common.Skip);
    }

    private void OnSubmit()
    {
        if (IsSubmitting)
            return;
        SetInteractable(false);
        _submission = NewCoroutine(RegisterEmailAddress);
        // Runs however the routine ends, so the user can correct the address or try again after an
        // error.
        _submission.Deleted += _ => SetInteractable(true);
    }

    private void OnSkip()
    {
        if (!IsSubmitting)
            InvokeContinueEvent();
    }

    private IEnumerator RegisterEmailAddress()
    {
        if (!ValidateEmail(_content.Email))
        {
            _content.Error = Strings.Common.Error.EmailInvalid;
            yield break;
        }

        // If there is no response, the future's value is the default status 0.
        var status = Send(new MarketingEmail { Email = _content.Email, Language = LocalisationManager.Language }).AsFuture();
        LoadingIcon.Show(status);
        yield return status;
        if (status.Value != HttpStatusCode.OK)
        {
            _content.Error = Strings.SetupFlow.Offer.Error;
            yield break;
        }

        // Stored on the device, this makes ShouldDisplay return false from now on, so a registered
        // user is not asked again.
        DevicePrefKeys.IsPotentialB2B = true;
        InvokeContinueEvent();
    }
}
