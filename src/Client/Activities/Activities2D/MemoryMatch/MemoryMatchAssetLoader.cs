/*
 * Maps the memory game's names for its pictures to asset keys, and loads the card characters. The
 * button and sound members only pass on a key, typed as object, so a caller still has to load the
 * picture. GetCharacterIcons goes further: it loads each key of CharacterIcons as a Sprite in the
 * caller's scope and gathers the results in one future.
 */
using System.Collections.Generic;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Looks = Client.Assets.Activities.MemoryMatch_.UI;
using Voices = Client.Assets.Screens.Common_.ActivitySettings;

namespace Client.Activities.Activities2D.MemoryMatch;

/// <summary>The pictures of the memory game's buttons and card backs.</summary>
public static class MemoryMatchAssetLoader
{
    public static object ButtonEyeClosed => Looks.ButtonEyeClosed;

    public static object ButtonEyeOpen => Looks.ButtonEyeOpen;

    public static object ButtonPicToPic => Looks.ButtonPicToPic;

    /// <summary>
    /// The highlighted look is the Down picture of the same button, as it is for the other two
    /// kinds.
    /// </summary>
    public static object ButtonPicToPicHighlighted => Looks.ButtonPicToPicDown;

    public static object ButtonPicToText => Looks.ButtonPicToText;

    public static object ButtonPicToTextHighlighted => Looks.ButtonPicToTextDown;

    public static object ButtonTextToText => Looks.ButtonTextToText;

    public static object ButtonTextToTextHighlighted => Looks.ButtonTextToTextDown;

    /// <summary>
    /// The four sound keys come from the common pictures of the settings screens, so a change to
    /// those also shows here.
    /// </summary>
    public static object SoundOn => Voices.VoiceOn;

    public static object SoundOnDown => Voices.VoiceOnPressed;

    public static object SoundOff => Voices.VoiceOff;

    public static object SoundOffDown => Voices.VoiceOffPressed;

    /// <summary>The characters on the backs of the cards.</summary>
    public static List<object> CharacterIcons =>
    [
        Looks.IconAlien, Looks.IconFlitch, Looks.IconBrom, Looks.IconKim, Looks.IconMei, Looks.IconTunnick,
        Looks.IconMing, Looks.IconPebbin, Looks.IconBolto, Looks.IconPipa, Looks.IconCorra, Looks.IconTom,
    ];

    /// <summary>Loads the characters on the backs of the cards.</summary>
    public static Future<List<Sprite>> GetCharacterIcons(Scope scope) =>
        CharacterIcons.ToFuture(key => Asset.LoadAsync<Sprite>(key, scope), scope);

    /// <summary>Not used at present.</summary>
    public static Sprite CreateSpriteFromTexture2D(Texture texture) => texture.CreateSprite();
}
