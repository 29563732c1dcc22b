using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client.Activities.Activities2D;
using Client.Activities.DigitalActivities.Common.UIs;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using Client.Localisation;
using Client.Screens.Common;
using Client.TeacherPlatform;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using Backgrounds = Client.Assets.Activities.DigitalActivities.Common.BGs1;
using Cards = Client.Assets.Activities.DigitalActivities.Common.Sprites.Cards;
using RobotTalkSounds = Client.FMOD.Banks.RobotTalk.sfx.Activities.RobotTalk;

namespace Client.Activities.Common;

/// <summary>The colours, backgrounds, praise and final popup that the digital activities share.</summary>
public static class DigitalActivitiesUtil
{
    public static List<Color> MakeColourPallete() =>
    [
        ColorFromRGB(255, 248, 166), ColorFromRGB(176, 222, 255), ColorFromRGB(255, 197, 161),
        ColorFromRGB(222, 197, 227), ColorFromRGB(205, 237, 253), ColorFromRGB(255, 166, 158),
        ColorFromRGB(169, 221, 214), ColorFromRGB(124, 229, 119), ColorFromRGB(228, 193, 249),
    ];

    public static Color ColorFromRGB(int r, int g, int b) => new(r / 255f, g / 255f, b / 255f);

    /// <summary>Logs an error if a game has too little content. The game calls this before its first screen, and must end if the result is false.</summary>
    public static bool CanPlay(ActivityMainLoop game, bool hasEnough, string needed)
    {
        if (!hasEnough)
            Log.Error($"{game.GetType().Name} can't be played, because it needs {needed}");
        return hasEnough;
    }

    public static List<string> CreatePraises() => ["You're awesome!", "Great job.", "Brilliant work.", "Fantastic!"];

    public static void PlayCelebrateSound(Scope scope) => FMODEvent.PlayOneShot(scope, RobotTalkSounds.Kids_Celebrate);

    /// <summary>Plays the sound of cheering children and throws confetti.</summary>
    public static void Celebrate(Scope scope, ActivityScene2D scene)
    {
        PlayCelebrateSound(scope);
        scene.Cheer.ThrowConfetti();
    }

    public static Future<Sprite> GetRandomCardBackground(Scope scope) =>
        Asset.LoadAsync<Sprite>(Rand.RandomEnumVal(exclude: [Cards.Cardblank]), scope);

    /// <summary>Loads a picture into an image.</summary>
    /// <param name="key">The key of the picture; null picks one of the common backgrounds at random.</param>
    public static IEnumerator LoadBackground(Scope scope, UiImage image, object? key = null)
    {
        var picture = Asset.LoadAsync<Sprite>(key ?? Rand.RandomEnumVal<Backgrounds>(), scope);
        yield return picture;
        image.Sprite = picture.Value;
    }

    /// <summary>A routine that loads cards together and then creates them, hidden until their page is shown.</summary>
    public static IEnumerator LoadHidden(Service owner, List<Physical> cards)
    {
        yield return owner.NewBarrier([.. cards.Select(card => owner.NewCoroutine(card.Load))]);
        foreach (var card in cards)
        {
            card.Instantiate();
            card.SetActive(false);
        }
    }

    /// <summary>The curriculum's title of a game, in the language of the interface.</summary>
    public static string TitleOf(EngineActivityType type) =>
        CollectionManager.CurriculumObjects.OfType<ClassroomActivity>().FirstOrDefault(activity => activity.EngineActivityType == type)?.DisplayName ?? "";

    /// <summary>Shows the final popup of a game, and restarts the game when its button is pressed.</summary>
    /// <param name="praises">Whether the popup celebrates, with confetti, stars and cheering friends.</param>
    public static IEnumerator DebriefPopup(ActivitySequence activitySequence, string title, string message, bool praises = true)
    {
        CommonUI.SetVisible(CommonUI.DisplayMode.HIDDEN, false);
        var popup = new DebriefPopup(activitySequence.MainLoop);
        yield return popup.Load();
        popup.Instantiate();
        if (!praises)
            popup.Encourage();
        popup.Title = title;
        popup.Message = message;
        popup.ButtonText = Strings.DigitalActivities.PracticeAgain;
        yield return popup;
        activitySequence.Restart();
    }

    /// <summary>Shows a final popup that praises the player in words and offers to play again.</summary>
    public static IEnumerator PracticeAgainPrompt(ActivitySequence activitySequence, string? message = null, bool praises = true)
    {
        var praise = Rand.RandomItem(CreatePraises());
        return DebriefPopup(activitySequence, "", string.IsNullOrEmpty(message) ? praise : $"{praise}\n{message}", praises);
    }

    /// <summary>Shows <see cref="PracticeAgainPrompt"/> in the editions that have it.</summary>
    public static IEnumerator OfferPracticeAgain(ActivitySequence activitySequence, string? message = null, bool praises = true)
    {
        if (WrenfoldApp.Product.DigitalActivitiesPromptForRestart)
            yield return PracticeAgainPrompt(activitySequence, message, praises);
    }
}
