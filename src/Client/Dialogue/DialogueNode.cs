using System.Collections.Generic;
using Client.Account;
using Client.UIs.FormattedText;
using GameEngine;

namespace Client.Dialogue;

/// <summary>Something that is said in a talk: a line or an answer.</summary>
public class DialogueNode
{
    /// <summary>The <see cref="NextId"/> of a node after which no line follows.</summary>
    public const int None = -1;

    public const string PlayerNameToken = "[PlayerName]";

    public DialogueNode()
    {
    }

    /// <summary>Takes over what is said, but not where it leads.</summary>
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

    /// <summary>As it was written, perhaps with colour tags and <see cref="PlayerNameToken"/>.</summary>
    public string? RawText { get; set; }

    /// <summary>With the child's name.</summary>
    public string FormattedText { get; set; } = "";

    /// <summary>With the child's name, marked target words and room for their pictures.</summary>
    public string GlyFormattedText { get; set; } = "";

    public List<FormattedWordData> TargetWordData { get; set; } = [];

    /// <summary>The key of a texture.</summary>
    public object? DisplayedImage { get; set; }

    public int NextId { get; set; }

    /// <summary>Whether the talk breaks off here, to be offered again next time.</summary>
    public bool ResetNode { get; set; }

    public bool DontRevertCameraOnExit { get; set; }

    /// <summary>The key of a recording.</summary>
    public object? VoiceOverSpeech { get; set; }

    public bool DontDisplayText { get; set; }

    /// <summary>Makes the texts to show, with the name that the child has now.</summary>
    public void Prepare()
    {
        FormattedText = WithPlayerName(RawText ?? "");
        GlyFormattedText = TargetPhrase.FormatSentence(FormattedText, TargetWordData);
    }

    public override string ToString() => $"{Id}: {RawText}";

    // A name is typed by somebody, so what looks like a tag in it must not act as one.
    internal static string WithPlayerName(string text) =>
        text.Replace(PlayerNameToken, RichText.Escape(Pellora.WorldService?.Avatar.StudentData.Name ?? ""));
}
