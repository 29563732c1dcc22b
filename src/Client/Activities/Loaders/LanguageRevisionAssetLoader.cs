using System.Collections;
using System.Linq;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities;

/// <summary>Loads the words that may stand in the answers.</summary>
public sealed class LanguageRevisionAssetLoader : ActivityAssetLoader<LanguageRevisionActivityData>
{
    public IEnumerator LoadWords()
    {
        var words = ActivityData.LanguageRevisionData.Responses.SelectMany(static response => response.InputResponses);
        yield return Together(words.OfType<CurriculumWord>().Select(LoadWord));
    }
}
