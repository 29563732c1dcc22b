using System.Collections.Generic;
using System.Linq;

namespace Velmont.Curriculum.Data.Objects;

/// <summary>Filters words by the legacy topic and level lists, which words built from documents do not have.</summary>
public static class CurriculumWordCollectionExtensions
{
    public static List<CurriculumWord> GetByTopic(this IEnumerable<CurriculumWord> words, WrenfoldTopic topic) =>
        [.. words.Where(word => word.WrenfoldTopicList?.Contains(topic) == true)];

    /// <summary>Not used at present.</summary>
    public static IEnumerable<CurriculumWord> GetByPhonicsLevel(this IEnumerable<CurriculumWord> words, WrenfoldPhonicsLevel phonicsLevel) =>
        words.Where(word => word.WrenfoldPhonicsLevelList?.Contains(phonicsLevel) == true);
}
