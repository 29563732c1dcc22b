using Client.Localisation;
using Velmont.Curriculum.Data.Translatables;

namespace Client.Classroom.Curriculum;

/// <summary>Extension methods that read a curriculum text in the language or culture that is currently active.</summary>
internal static class TranslatableExtensions
{
    /// <summary>Returns the value in the language of the user interface.</summary>
    public static T? Current<T>(this Translatable<T> texts) => texts.GetValue((CurriculumLanguage)LocalisationManager.Language);

    /// <summary>Returns the value in the variety of English that is taught.</summary>
    public static T? Current<T>(this TeachingTranslatable<T> texts) => texts.GetValue(LocalisationManager.TeachingCulture);
}
