using System;
using System.Linq;
using System.Numerics;
using System.Text.RegularExpressions;
using Client.Assets.Activities.Common.Content;
using Client.Assets.Activities.VoiceOver;
using Client.Layouts.World.UI.TargetWordImage;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Portraits = Client.Assets.Screens.Common_.QuestLog.ActorNames;

namespace Client.UIs.FormattedText;

/// <summary>The small picture beside a word in a line of text.</summary>
public sealed partial class TargetWordImage(Scope scope) : Physical(scope)
{
    private const float PopSeconds = 0.35f;

    public TargetWordImageLayout Layout { get; private set; } = null!;

    public override object PrefabKey => Assets.World.UI.TargetWordImage;

    public bool IsShowing => IsActive;

    /// <summary>Returns the key of the picture of a word, or else of the portrait of a character with that name. Not used at present.</summary>
    public static object? FindPictureForTargetWord(string word) => Find<Pictures>(word) ?? Find<Portraits>(word);

    /// <summary>Returns the key of the narrator's recording of a word. Not used at present.</summary>
    public static object? FindSpeechForTargetWord(string word) => Find<Narrator>(word);

    /// <summary>Returns whether the name of an asset key matches a word or its singular. Numbers after the name are ignored. Not used at present.</summary>
    public static bool doesImageMatchWord(string rawWord, string target)
    {
        var wanted = target.ToLowerInvariant().Replace(" ", "");
        return AfterLetters().Split(rawWord.ToLowerInvariant().Replace(" ", "").Replace("_", ""))
            .Any(piece => piece.Length > 0 && (piece == wanted || piece.MakePlural() == wanted));
    }

    /// <summary>Starts to load the picture, which stays hidden until <see cref="Show"/> is called.</summary>
    public void Initialise(object picture)
    {
        if (picture is Pictures)
            Asset.LoadAsync<Texture>(picture, Scope, texture => ShowTexture(picture, texture));
        else if (picture is Portraits)
            Asset.LoadAsync<Sprite>(picture, Scope, sprite => ShowSprite(picture, sprite));
        else
            Log.Error("Could not find asset for object {0}", picture);
        Show(false);
    }

    public void Show(bool show)
    {
        var appears = show && !IsShowing;
        SceneObject.Active = show;
        if (!appears)
            return;
        LocalScale = Vector3.Zero;
        SetDependant(this.ScaleTo(Vector3.One, PopSeconds, Glidex.EaseType.easeOutBack));
    }

    /// <summary>Moves the picture to the centre of its placeholder, which the text contains as a word of its own.</summary>
    public void PositionImage(Transform textTransform, RichText textInfo, TextWord wordInfo) =>
        Position = textTransform.PointToWorld(new Vector3(FormattedTextDisplay.GetBounds(textInfo, wordInfo.First, wordInfo.Last).Centre, 0));

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        Layout = new TargetWordImageLayout(SceneObject);
        Layout.RawImage.Enabled = false;
        Layout.Image.Enabled = false;
    }

    [GeneratedRegex("(?<=[a-z])(?=[^a-z])")]
    private static partial Regex AfterLetters();

    private static object? Find<TKey>(string word) where TKey : struct, Enum =>
        EnumUtil.GetEnumVals<TKey>().Cast<object>().FirstOrDefault(key => doesImageMatchWord(key.ToString()!, word));

    private void ShowTexture(object key, Texture? texture)
    {
        if (texture == null)
            Log.Error("Could not load texture for obj: " + key);
        if (texture == null || IsDeleted)
            return;
        Layout.RawImage.Texture = texture;
        Layout.RawImage.Enabled = true;
    }

    private void ShowSprite(object key, Sprite? sprite)
    {
        if (sprite == null)
            Log.Error("Could not load sprite for obj: " + key);
        if (sprite == null || IsDeleted)
            return;
        Layout.Image.Sprite = sprite;
        Layout.Image.Enabled = true;
    }
}
