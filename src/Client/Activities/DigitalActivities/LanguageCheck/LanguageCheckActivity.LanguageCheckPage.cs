using System.Collections.Generic;
using Client.CurriculumObjects;

namespace Client.Activities.DigitalActivities.LanguageCheck;

public sealed partial class LanguageCheckActivity
{
    /// <summary>The cards of one question or of one sentence pattern.</summary>
    public sealed class LanguageCheckPage(CurriculumStructure? questionStructure, IAssetContainer assets)
    {
        /// <summary>The question of all cards, or null if there is none or each card has its own.</summary>
        public CurriculumStructure? QuestionStructure { get; set; } = questionStructure;

        public List<FlashCard> Cards { get; } = [];

        public IAssetContainer Assets { get; } = assets;

        /// <summary>Whether there is anything to show.</summary>
        public bool IsValid => Cards.Count > 0;
    }
}
