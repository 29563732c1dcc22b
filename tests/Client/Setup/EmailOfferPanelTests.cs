/*
 * Drives the setup flow to its email panel and submits a malformed address with the Return key,
 * expecting the error text. Language, region and teaching culture are stored first, so the flow
 * opens with the question that has NoButton. Declining that leads to the address field.
 */
using Client;
using Client.Account;
using Client.EntrySequence.Product.Configuration;
using Client.Localisation;
using Client.Screens.SetupFlow;
using EngineWidgets;
using GameEngine;
using Tech.Engine;
using Tech.Localisation;
using Velmont.Wrenfold.Shared.Build;
using Xunit;
using BuildProduct = Velmont.Wrenfold.Shared.Build.Product;

namespace Tests.Setup;

public sealed class EmailOfferPanelTests : SetupTestBase
{
    [Fact]
    public void EmailOfferPanelSubmitsItsAddressWithTheReturnKey()
    {
        _ = new SceneObject("EventSystem").Add<UiDispatcher>();
        // Replaces the manifest of the base class by one with a server address; the product
        // configuration is then created again from it.
        WrenfoldApp.BuildManifest = new BuildManifest { Product = BuildProduct.WrenfoldWorld, Platform = BuildPlatform.Mac, ServerAddress = "backend.invalid" };
        LocalisationManager.SetLastUserLanguage(Language.English);
        UserRegion.RegionSetByUser = "TH";
        LocalisationManager.DevicePrefsTeachingCulture = (int)TeachingCulture.EnglishUk;
        WrenfoldApp.Product = ProductConfigurationFactory.Create(WrenfoldApp.BuildManifest);
        ScreenManager.Overlay(new SetupFlow(BuildProduct.WrenfoldWorld));
        UntilInRealTime(static () => IsReady("NoButton"));
        Click("NoButton");
        UntilInRealTime(static () => Visible<UiInputField>("InputField (Gly)") is { Interactable: true } && IsReady("ContinueButton"));

        var field = Visible<UiInputField>("InputField (Gly)")!;
        // Without an @ this cannot pass the validation.
        field.Text = "nobody";
        field.Get<TraversableInput>()!.Focus();
        Frames(3);
        InputFeed.Key(Key.Return);
        Frames(3);
        Assert.Equal(Strings.Common.Error.EmailInvalid, Visible<TeacherDashboardText>("ErrorText")!.Text);
    }
}
