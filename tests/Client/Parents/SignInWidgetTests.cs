/*
 * Tests the phone number entry and the language selector on their own, each in a generic screen
 * laid over the welcome screen. Show starts the client, overlays the widget and returns it once
 * loaded; the tests then fill its fields or tap it and compare what its events report.
 */
using System.Collections.Generic;
using System.Numerics;
using Client.Screens.AccountLogin;
using GameEngine;
using Tech.Engine;
using Tech.Localisation;
using Xunit;
using static Client.Screens.AccountLogin.PhoneNumberEntry.NumberValidationResult;

namespace Tests.Parents;

public sealed class SignInWidgetTests : ParentTestBase
{
    [Fact]
    public void PhoneNumberEntryChecksTheNumberAgainstItsCountry()
    {
        var entry = Show<PhoneNumberEntry>();
        (PhoneNumberEntry.NumberValidationResult, string) sent = default;
        // The event is expected for refused numbers too. No two neighbouring rows expect the same
        // pair, so a value left from the row before cannot pass.
        entry.OnSendCodeFullString += (result, number) => sent = (result, number);
        // The results are flags, so an empty entry yields two at once. Spaces and the leading zero
        // are dropped and a plus is added if missing: "+61" with "0491 570 156" becomes
        // "+61491570156", while one digit fewer is incorrect.
        foreach (var (code, number, result, whole) in new[]
        {
            ("44", "2079460000", CountryCodeNotFound, "+442079460000"),
            ("", "", CountryCodeNotFound | IncorrectPhoneNumber, "+"),
            ("+86", "1380013800000", IncorrectPhoneNumber, "+861380013800000"),
            ("86", "123456", Success, "+86123456"),
            ("61", "0491 570 15", IncorrectPhoneNumber, "+6149157015"),
            ("+61", "0491 570 156", Success, "+61491570156"),
        })
        {
            entry.Layout.AreaCodeField.Text = code;
            entry.Layout.PhoneNumberField.Text = number;
            Tap("SendCodeButton");
            Assert.Equal((result, whole), sent);
        }
    }

    [Fact]
    public void PhoneNumberEntryMovesOnWithTabAndIsSentWithReturn()
    {
        var entry = Show<PhoneNumberEntry>();
        var sent = new List<string>();
        entry.OnSendCodeFullString += (_, number) => sent.Add(number);
        entry.Layout.AreaCodeField.Text = "+61";
        entry.Layout.PhoneNumberField.Text = "0491 570 156";
        Tap("AreaCodeField");
        InputFeed.Key(Key.Tab);
        Wait(0.2f);
        Assert.True(entry.Layout.PhoneNumberField.Focused);
        InputFeed.Key(Key.Return);
        Wait(0.2f);
        Assert.Equal(["+61491570156"], sent);
    }

    [Fact]
    public void PhoneNumberEntryShowsTheFlagOfTheCountry()
    {
        Show<PhoneNumberEntry>().Layout.AreaCodeField.Text = "+61";
        Wait(0.2f);
        Assert.Single(All("AusFlag"));
        Assert.Empty(All("CNFlag"));
        Shot("phone");
    }

    [Fact]
    public void LanguageSelectorOpensAtTheFirstTapAndSelectsAtTheSecond()
    {
        var selector = Show<LanguageSelector>();
        selector.LocalPosition = new Vector3(0, 300, 0);
        List<Language> chosen = [];
        selector.LanguageSelected += chosen.Add;
        Tap("English");
        ShotAfter("languages", seconds: 0.3f);
        Tap("Korean");
        Wait(0.3f);
        Assert.Equal([Language.Korean], chosen);
        // The list has closed again, so the language that was not chosen is no longer shown.
        Assert.Empty(All("English"));
    }

    private T Show<T>() where T : Physical
    {
        StartToWelcome();
        var screen = ScreenManager.Overlay(new GenericScreen<T>());
        // The widget's layout can be used only after loading, so callers get it no earlier.
        Until(() => !screen.InLoadingPhase);
        return screen.Physical;
    }
}
