using System.Collections.Generic;
using GameEngine;

namespace Client.Activities.DigitalActivities.LanguageCheck;

/// <summary>The cards of one question, or of one kind of sentence.</summary>
/// <param name="Question">Null where there is none, or where each card has its own.</param>
public sealed record LanguageCheckPage(LanguageCheckPage.Sentence? Question, List<LanguageCheckPage.Entry> Cards)
{
    public sealed record Sentence(string Text, List<AudioClip?> Clips);

    /// <summary>What one card shows and says.</summary>
    public sealed record Entry(Texture? Picture, Sentence Answer, Sentence? Question = null);
}
