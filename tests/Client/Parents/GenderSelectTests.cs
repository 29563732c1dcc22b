/*
 * Drives the screen on which a child enters a name and chooses a figure, and checks what is stored
 * afterwards. The constructor marks the child as new before the app starts, and OpenScreen then
 * starts it and goes on until the screen is current. The test of the returning child starts the
 * app itself, because it has to change the child's data before the screen opens. Saved values are
 * read from the avatar of Pellora.WorldService, and the figure in the scene from Child.Data.
 */
using System.Linq;
using Client;
using Client.Account;
using Client.CharacterCustomization;
using Client.EntrySequence;
using Client.GameData.Common;
using Client.Screens.GenderSelect;
using GameEngine;
using Tech.Engine;
using Velmont.Wrenfold.Shared.Account;
using Velmont.Wrenfold.Shared.Build;
using Velmont.Wrenfold.Shared.World;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Parents;

public sealed class GenderSelectTests : ParentTestBase
{
    /// <summary>
    /// xUnit creates a new instance for each test, so this is set before Start is called in the
    /// test body.
    /// </summary>
    public GenderSelectTests() => IsNewChild = true;

    [Fact]
    public void GenderSelectScreenRequiresAName()
    {
        OpenScreen();
        Type("NameInputField", "");
        Tap("ButtonOkay");
        Wait(0.2f);
        Assert.False(Pellora.WorldService!.Avatar.StudentData.GenderDidSelect);
    }

    /// <summary>A press on the name selects all of it, so that a single key deletes it.</summary>
    [Fact]
    public void GenderSelectScreenPutsBackANameThatAChildHasDeletedByAccident()
    {
        OpenScreen();
        var field = Find("NameInputField").Get<UiInputField>()!;
        // The screen opens with a name already filled in, and this is the one that has to come
        // back.
        var name = field.Text;
        Assert.NotEmpty(name);
        DeleteName();
        Assert.Empty(field.Text);
        // This tap still finds a grey button.
        Tap("ButtonOkay");
        Assert.Equal(name, field.Text);
        Assert.True(ScreenManager.CurrentIs<GenderSelectScreen>());

        // Repeats the deletion to confirm with the Return key, which must put the name back just
        // as the button does.
        DeleteName();
        InputFeed.Key(Key.Return);
        Wait(0.2f);
        Assert.Equal(name, field.Text);
        Assert.True(ScreenManager.CurrentIs<GenderSelectScreen>());

        void DeleteName()
        {
            Tap("NameInputField");
            InputFeed.Key(Key.Backspace);
            Frames(3);
        }
    }

    /// <summary>
    /// Nothing is confirmed here, so the capital letter has to come from the typing alone.
    /// </summary>
    [Fact]
    public void GenderSelectScreenCapitalisesTheNameWhileItIsTyped()
    {
        OpenScreen();
        Tap("NameInputField");
        InputFeed.Type("mia");
        Wait(2);
        Assert.Equal("Mia", Find("NameInputField").Get<UiInputField>()!.Text);
    }

    [Fact]
    public void GenderSelectScreenSavesTheNameAndTheChosenFigure()
    {
        OpenScreen();
        // The accent, hyphen, space and digit are dropped and the first letter is raised, which
        // leaves "Emilio".
        Type("NameInputField", "émil-io 7");
        Shot("gender-girl");
        Tap("ButtonMale");
        // This tap comes during the change, and is ignored.
        Tap("ButtonFemale");
        ShotAfter("gender-change", seconds: 0.15f);
        // The button is locked while the figure changes, so confirming has to wait for it.
        Until(() => Find("ButtonOkay").Get<UiButton>()!.Interactable, seconds: 5);
        Shot("gender-boy");
        Tap("NameInputField");
        InputFeed.Key(Key.Return);
        Wait(0.2f);
        var look = Pellora.WorldService!.Avatar.StudentData;
        Assert.Equal("Emilio", look.Name);
        Assert.Equal(Gender.Boy, look.Gender);
        Assert.True(look.GenderDidSelect);
        Assert.Equal(Gender.Boy, Child.Data.Gender);
        Until(static () => WrenfoldApp.State == ApplicationState.Running);
    }

    [Fact]
    public void GenderSelectScreenGivesAReturningChildWithoutANameTheUsualOne()
    {
        Start(Product.WrenfoldWorld);
        GoOnUntil(static () => Pellora.WorldService?.Avatar != null);
        var child = Pellora.WorldService!.Avatar.StudentData;
        // The avatar exists now but the screen has not opened yet, so it will find a child who has
        // chosen a figure but has no name.
        child.GenderDidSelect = true;
        child.Name = "";
        GoOnUntil(ScreenManager.CurrentIs<GenderSelectScreen>);
        Shot("gender-no-name");
        // This child can't type a name, so the usual one has to be filled in on confirming.
        Assert.False(Find("NameInputField").Get<UiInputField>()!.Interactable);
        Tap("ButtonOkay");
        Until(static () => Pellora.WorldService.Avatar.StudentData.Name == "Student", seconds: 2);
    }

    [Fact]
    public void GenderSelectScreenKeepsTheLookOfEachFigure()
    {
        OpenScreen();
        var look = Child.Data;
        var hat = OutfitData.All.First(static outfit => outfit.OutfitCategory == OutfitSlot.Hat).Object;
        var hair = OutfitData.GetOutfitData(OutfitSlot.Hair, OutfitSuit.Female, playerOutfitOnly: true)[^1].Object;
        // If the girl already had this hair, finding it again at the end would prove nothing.
        Assert.NotEqual(hair, look.Hair);
        look.SetOutfit(OutfitSlot.Hair, hair);
        look.SetOutfit(OutfitSlot.Hat, hat);
        look.HairColor = HairColor.Red;
        look.SkinValue = 0.75f;
        look.ApplyColours();

        Tap("ButtonMale");
        // The toggle can be used again only when the change is over, and a tap before that would
        // be ignored.
        Until(() => Find("ButtonMale").Get<UiToggle>()!.Interactable, seconds: 5);
        // The change alters the same data object in place. The boy has black hair of his own, so
        // the girl's red must not carry over to him.
        Assert.Equal((Gender.Boy, HairColor.Black), (look.Gender, look.HairColor));
        Tap("ButtonFemale");
        Until(() => Find("ButtonFemale").Get<UiToggle>()!.Interactable, seconds: 5);
        Shot("gender-own-girl");
        Assert.Equal((Gender.Girl, HairColor.Red, 0.75f), (look.Gender, look.HairColor, look.SkinValue));
        Assert.Equal((hair, hat), (look.Hair, look.Hat));
    }

    private void OpenScreen()
    {
        Start(Product.WrenfoldWorld);
        GoOnUntil(ScreenManager.CurrentIs<GenderSelectScreen>);
    }
}
