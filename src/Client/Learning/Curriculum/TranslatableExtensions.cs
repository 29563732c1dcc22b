using Client.Localisation;
using Velmont.Curriculum.Data.Translatables;

namespace Client.Classroom.Curriculum;

internal static class TranslatableExtensions
{
    /// <summary>The value in the language of the interface.</summary>
    public static T? Now<T>(this Translatable<T> texts) => texts.GetValue((CurriculumLanguage)LocalisationManager.Language);

    /// <summary>The value in the variant of English that is taught.</summary>
    public static T? Now<T>(this TeachingTranslatable<T> texts) => texts.GetValue(LocalisationManager.TeachingCulture);
}
