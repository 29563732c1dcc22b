using System;
using Client.Assets.Activities.Common.Content;
using Client.Assets.Activities.VoiceOver;
using Client.Dialogue;
using Client.UIs.FormattedText;

namespace Client.Stories;

/// <summary>Builds a dialogue line by line. Lines are numbered from 0, and each leads to the next unless it offers responses.</summary>
internal sealed class Script(StoryThreadNames thread, ActorNames owner, string shortName, string name, string id)
{
    /// <summary>The line number to which a response leads if it ends the dialogue.</summary>
    public const int End = DialogueNode.None;

    private readonly DialogueSequence _talk = new(thread, new Guid(id))
    {
        ShortName = shortName,
        Name = name,
        Owner = owner,
        Participants = [owner, ActorNames.Player],
    };

    private DialogueEntry Line => _talk.Entries[^1];

    public static implicit operator DialogueSequence(Script script) => script._talk;

    /// <param name="text">The displayed text.</param>
    /// <param name="voice">The recording, which leaves out the player's name; null if the line has none.</param>
    /// <param name="speaker">The animation that the NPC plays during the line.</param>
    /// <param name="listener">The animation that the player's avatar plays during the line.</param>
    public Script Say(string text, Enum? voice, string? speaker = null, string? listener = null)
    {
        var number = _talk.Entries.Count;
        if (number > 0 && Line is { NextId: End, Responses.Count: 0 })
            Line.NextId = number;
        _talk.Entries.Add(new DialogueEntry
        {
            Id = number,
            StartEntry = number == 0,
            Actor = owner,
            RawText = text,
            VoiceOverSpeech = voice,
            ActorAnimation = speaker,
            TargetActorAnimation = listener,
            Responses = [],
        });
        return this;
    }

    /// <summary>Makes the last line continue at the given line instead of the following one.</summary>
    public Script GoTo(int line)
    {
        Line.NextId = line;
        return this;
    }

    /// <summary>Adds a target word of the last line, with its recording and picture. The picture stands behind the word and its punctuation mark.</summary>
    public Script Teach(string word, Narrator audio, Pictures picture)
    {
        Line.TargetWordData.Add(new FormattedWordData(word, audio, picture));
        return this;
    }

    /// <summary>Adds a response to the last line.</summary>
    /// <param name="plays">The animation that the player's avatar plays when the response is chosen.</param>
    /// <param name="hasVoice">Whether the response has the recording of its line, which is not used at present.</param>
    public Script Answer(int number, Enum icon, int leadsTo, string text = "", string? plays = null, bool hasVoice = true)
    {
        Line.Responses!.Add(new DialogueResponse
        {
            Id = number,
            IconResponse = icon,
            NextId = leadsTo,
            RawText = text,
            VoiceOverSpeech = hasVoice ? Line.VoiceOverSpeech : null,
            Actor = plays != null ? ActorNames.Player : default,
            ActorAnimation = plays,
        });
        return this;
    }

    /// <summary>Adds responses that all end the dialogue.</summary>
    public Script EndWith(params ReadOnlySpan<Enum> icons)
    {
        for (var i = 0; i < icons.Length; i++)
            Answer(i, icons[i], End);
        return this;
    }
}
