using System;
using Client.Layouts.Activities.Songs.Common.Physicals.SongSelection.SongSelectionCard;
using GameEngine;
using Tech.Engine;

namespace Client.Activities.Songs.Selection;

/// <summary>The card of one song family on the selection screen.</summary>
public sealed class SongSelectionCard(Scope scope) : Physical(scope)
{
    private SongSelectionCardLayout _layout = null!;
    private string _songName = "";

    /// <summary>Called with the family's name when the card is tapped.</summary>
    public Action<string>? SongSelectedAction { get; set; }

    public override object PrefabKey => Assets.Activities.Songs_.Common.Physicals.SongSelection.SongSelectionCard;

    public override bool CanvasObject => true;

    public void SetData(string songName, Sprite image)
    {
        _songName = songName;
        _layout.SongNameTypesetLabel.Text = TitleOf(songName);
        _layout.SongImageImage.Sprite = image;
    }

    public void ResetFrame() => _layout.FrameImage.SceneObject.Active = false;

    public void ToggleButton(bool enabled) => _layout.SongSelectionButtonButton.Enabled = enabled;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new SongSelectionCardLayout(SceneObject);
        _layout.SongSelectionButtonButton.Clicked += Select;
    }

    /// <summary>Returns the title for children. The names of some families are abbreviated keys.</summary>
    private static string TitleOf(string songName) => songName switch
    {
        "OldMac" => "Old MacDonald",
        "YesNo" => "Yes or no",
        _ => songName,
    };

    private void Select()
    {
        // First, because the handler hides the frames of all cards.
        SongSelectedAction?.Invoke(_songName);
        _layout.FrameImage.SceneObject.Active = true;
    }
}
