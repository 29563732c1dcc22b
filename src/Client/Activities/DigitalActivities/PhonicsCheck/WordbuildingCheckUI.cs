using Client.Learning;
using Tech.Engine;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.DigitalActivities.PhonicsCheck;

/// <summary>The UI of the wordbuilding check, with cards that show all sounds of their words.</summary>
public sealed class WordbuildingCheckUI(Scope scope) : PhonicsCheckUI(scope)
{
    protected override Physical CreateCard(CurriculumWord word, IAssetContainer assets) =>
        new WordbuildingFlashCard(Scope, word, assets.Get<WordAssets>(word)?.Texture);
}
