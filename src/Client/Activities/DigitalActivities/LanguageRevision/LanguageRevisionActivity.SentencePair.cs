using System.Collections.Generic;

namespace Client.Activities.DigitalActivities.LanguageRevision;

public sealed partial class LanguageRevisionActivity
{
    /// <summary>A question and its answers, with their recordings.</summary>
    public sealed class SentencePair
    {
        public SentenceData? Question { get; set; }

        public List<SentenceData> Responses { get; } = [];
    }
}
