using System.Collections.Generic;
using Client.Account;
using Client.UIs.FormattedText;
using GameEngine;

namespace Client.Dialogue;

/// <summary>A node of a dialogue graph: a spoken line or a player's response.</summary>
public class DialogueNode
{
    /// <summary>The <see cref="NextId"/> of a node that leads to no line. A line that offers responses has it too: the chosen response leads on.</summary>
    public const int None = -1;

    private const string PlayerNameToken = "[PlayerName]";

    public DialogueNode()
    {
    }

    /// <summary>Copies everything except <see cref="NextId"/> and the prepared texts. Not used at present.</summary>
    public DialogueNode(DialogueNode other)
    {
        Id = other.Id;
        RawText = other.RawText;
        ResetNode = other.ResetNode;
        TargetWordData = other.TargetWordData;
        DontRevertCameraOnExit = other.DontRevertCameraOnExit;
        VoiceOverSpeech = other.VoiceOverSpeech;
        DontDisplayText = other.DontDisplayText;
        DisplayedImage = other.DisplayedImage;
    }

    public int Id { get; set; }

    /// <summary>The original text, which may contain colour tags and <see cref="PlayerNameToken"/>.</summary>
    public string? RawText { get; set; }

    /// <summary>The text with the player's name filled in.</summary>
    public string FormattedText { get; set; } = "";

    /// <summary>The display text: <see cref="FormattedText"/> with target-word markup and picture placeholders.</summary>
    public string GlyFormattedText { get; set; } = "";

    public List<FormattedWordData> TargetWordData { get; set; } = [];

    /// <summary>The key of a texture.</summary>
    public object? DisplayedImage { get; set; }

    public int NextId { get; set; }

    /// <summary>Whether the dialogue ends here without finishing its story point, so that it is offered again.</summary>
    public bool ResetNode { get; set; }

    /// <summary>Whether the camera should stay if the dialogue ends at this node. Not used at present.</summary>
    public bool DontRevertCameraOnExit { get; set; }

    /// <summary>The key of a recording.</summary>
    public object? VoiceOverSpeech { get; set; }

    public bool DontDisplayText { get; set; }

    /// <summary>Prepares the display texts with the player's current name.</summary>
    public void Prepare()
    {
        FormattedText = WithPlayerName(RawText ?? "");
        GlyFormattedText = TargetPhrase.FormatSentence(FormattedText, TargetWordData);
    }

    public override string ToString() => $"{Id}: {RawText}";

    // The name is user input, so rich-text tags in it are escaped.
    internal static string WithPlayerName(string text) =>
        text.Replace(PlayerNameToken, RichText.Escape(Pellora.WorldService?.Avatar.StudentData.Name ?? ""));
}
