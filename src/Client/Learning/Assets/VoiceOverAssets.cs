using System;
using System.Collections.Generic;
using GameEngine;
using Velmont.Curriculum.Data.Documents;

namespace Client.Learning;

/// <summary>The loaded clips of a sentence in one voice and with certain words, and the picture of these words.</summary>
public sealed class VoiceOverAssets
{
    public List<AudioClip?> AudioClips { get; set; } = [];

    public List<DocumentID> InputWordIds { get; set; } = [];

    public Texture? ComboImage { get; set; }

    public Type? VoiceOverType { get; set; }

    public override string ToString() => $"{string.Join(", ", AudioClips)} | {string.Join(", ", InputWordIds)} | {VoiceOverType}";
}
