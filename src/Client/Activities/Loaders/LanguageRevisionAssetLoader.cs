using System.Collections;
using System.Linq;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities;

/// <summary>The asset loader of a language revision, through which nothing is loaded at present.</summary>
public sealed class LanguageRevisionAssetLoader : ActivityAssetLoader<LanguageRevisionActivityData>
{
    /// <summary>Loads the words that can fill the answers. Not used at present: the activity loads its assets by key.</summary>
    public IEnumerator LoadWords()
    {
        var words = ActivityData.LanguageRevisionData.Responses.SelectMany(static response => response.InputResponses);
        yield return WaitForAll(words.OfType<CurriculumWord>().Select(LoadWord));
    }
}
