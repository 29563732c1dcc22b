using System;
using GameEngine;
using Narrator = Client.Assets.Activities.VoiceOver.Narrator;

namespace Client.Activities.Activities2D.FindIt;

/// <summary>A picture behind a door, with its text and its recording. Not used at present.</summary>
public sealed class Answer(Guid id, Narrator audioKey, string text, Sprite sprite)
{
    public Guid ID => id;

    /// <summary>The clip that says the answer.</summary>
    public Narrator AudioKey => audioKey;

    public string Text => text;

    public Sprite Sprite => sprite;
}
