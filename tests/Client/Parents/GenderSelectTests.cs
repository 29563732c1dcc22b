using Client;
using Client.Account;
using Client.EntrySequence;
using Client.Screens;
using Client.Screens.GenderSelect;
using GameEngine;
using Tech.Engine;
using Velmont.Wrenfold.Shared.Account;
using Velmont.Wrenfold.Shared.Build;
using Xunit;

namespace Tests.Parents;

public sealed class GenderSelectTests : ParentTestBase
{
    public GenderSelectTests() => IsNewChild = true;

    [Fact]
    public void GenderSelectScreenRequiresANameAndSavesTheChosenFigure()
    {
        Start(Product.WrenfoldWorld);
        GoOnUntil(ScreenManager.CurrentIs<GenderSelectScreen>);
        Tap("NameInputField");
        InputFeed.Type("mia");
        Wait(2);
        Assert.Equal("Mia", Find("NameInputField").Get<UiInputField>()!.Text);
        Type("NameInputField", "");
        Tap("ButtonOkay");
        Assert.IsType<GenderSelectScreen>(ScreenManager.Current);

        Type("NameInputField", "émil-io 7");
        Shot("gender-girl");
        Tap("ButtonMale");
        Tap("ButtonFemale");
        Wait(0.15f);
        Shot("gender-change");
        Until(() => Find("ButtonOkay").Get<UiButton>()!.Interactable, seconds: 5);
        Shot("gender-boy");
        Tap("NameInputField");
        InputFeed.Key(Key.Return);
        Wait(0.2f);

        var look = Pellora.WorldService!.Avatar.StudentData;
        Assert.Equal("Milio", look.Name);
        Assert.Equal(Gender.Boy, look.Gender);
        Assert.True(look.GenderDidSelect);
        Assert.Equal(Gender.Boy, GameWorldRuntime.Player.Data.Gender);
        Until(static () => WrenfoldApp.State == ApplicationState.Running);
    }
}
