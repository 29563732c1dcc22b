using System.Collections.Generic;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities.DigitalActivities.LanguageRevision;

public sealed partial class LanguageRevisionActivity
{
    /// <summary>A sentence with its recordings and, if it is an answer, a picture.</summary>
    public sealed class SentenceData(Scope scope, string text)
    {
        public string Text { get; } = text;

        public List<AudioClip> AudioClips { get; } = [];

        public Texture? Image { get; set; }

        /// <summary>Plays the recordings. A repeated call does not stop the first.</summary>
        public Coroutine Play() => scope.NewCoroutine(() => ClientExtensions.PlayClips(AudioClips, scope));
    }
}
