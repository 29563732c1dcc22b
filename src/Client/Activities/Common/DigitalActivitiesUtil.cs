using System;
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

/// <summary>The colours, the praise and the ending that the digital activities share.</summary>
public static class DigitalActivitiesUtil
{
    public static List<Color> MakeColourPallete() =>
    [
        ColorFromRGB(255, 248, 166), ColorFromRGB(176, 222, 255), ColorFromRGB(255, 197, 161),
        ColorFromRGB(222, 197, 227), ColorFromRGB(205, 237, 253), ColorFromRGB(255, 166, 158),
        ColorFromRGB(169, 221, 214), ColorFromRGB(124, 229, 119), ColorFromRGB(228, 193, 249),
    ];

    public static Color ColorFromRGB(int r, int g, int b) => new(r / 255f, g / 255f, b / 255f);

    /// <summary>A colour of the palette, made deep enough to be read on white from the back of a room.</summary>
    public static Color Ink(Color pale)
    {
        var most = MathF.Max(pale.R, MathF.Max(pale.G, pale.B));
        var least = MathF.Min(pale.R, MathF.Min(pale.G, pale.B));
        float Deep(float part) => 0.12f + 0.6f * (part - least) / (most - least);
        return new Color(Deep(pale.R), Deep(pale.G) * 0.85f, Deep(pale.B) * 1.15f);
    }

    public static Color RandomInk() => Ink(Rand.RandomItem(MakeColourPallete()));

    /// <summary>Whether a game has enough to play with; to be asked before its first screen. If not, it logs why, and the game must simply end.</summary>
    public static bool CanPlay(ActivityMainLoop game, bool hasEnough, string needed)
    {
        if (!hasEnough)
            Log.Error($"{game.GetType().Name} can't be played, because it needs {needed}");
        return hasEnough;
    }

    public static List<string> CreatePraises() => ["You're awesome!", "Great job.", "Brilliant work.", "Fantastic!"];

    public static void PlayCelebrateSound(Scope scope) => FMODEvent.PlayOneShot(scope, RobotTalkSounds.Kids_Celebrate);

    /// <summary>Children cheer, and confetti falls.</summary>
    public static void Celebrate(Scope scope, ActivityScene2D scene)
    {
        PlayCelebrateSound(scope);
        scene.Cheer.ThrowConfetti();
    }

    public static Future<Sprite> GetRandomCardBackground(Scope scope) =>
        Asset.LoadAsync<Sprite>(Rand.RandomEnumVal([Cards.Cardblank]), scope);

    /// <summary>Loads a picture into an image; one of the common backgrounds, if no key is given.</summary>
    public static IEnumerator LoadBackground(Scope scope, UiImage image, object? key = null)
    {
        var picture = Asset.LoadAsync<Sprite>(key ?? Rand.RandomEnumVal<Backgrounds>(), scope);
        yield return picture;
        image.Sprite = picture.Value;
    }

    /// <summary>What the curriculum calls a game, in the language of the interface.</summary>
    public static string TitleOf(EngineActivityType type) =>
        CollectionManager.CurriculumObjects.OfType<ClassroomActivity>().FirstOrDefault(activity => activity.EngineActivityType == type)?.DisplayName ?? "";

    /// <summary>Shows the last popup of a game, and starts the game anew when its button is pressed.</summary>
    public static IEnumerator DebriefPopup(ActivitySequence activitySequence, string title, string message)
    {
        CommonUI.SetVisible(CommonUI.DisplayMode.HIDDEN, false);
        var popup = new DebriefPopup(activitySequence.MainLoop!);
        yield return popup.Load();
        popup.Instantiate();
        popup.Title = title;
        popup.Message = message;
        popup.ButtonText = Strings.DigitalActivities.PracticeAgain;
        yield return popup;
        activitySequence.Restart();
    }

    public static IEnumerator PracticeAgainPrompt(ActivitySequence activitySequence, string? message = null)
    {
        var praise = Rand.RandomItem(CreatePraises());
        return DebriefPopup(activitySequence, "", string.IsNullOrEmpty(message) ? praise : $"{praise}\n{message}");
    }

    /// <summary>The prompt, in the editions that have it.</summary>
    public static IEnumerator OfferPracticeAgain(ActivitySequence activitySequence, string? message = null)
    {
        if (WrenfoldApp.Product.DigitalActivitiesPromptForRestart)
            yield return PracticeAgainPrompt(activitySequence, message);
    }
}
