namespace Velmont.Curriculum.Data.Translatables;

/// <summary>Values by language, for code that does not know their type. Not used at present.</summary>
public interface ITranslatable<TKey> : ITranslatable
{
    object? GetValueAsObject(TKey key);

    void SetValue(TKey key, object? value);
}
