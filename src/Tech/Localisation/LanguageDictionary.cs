using System.Collections.Generic;

namespace Tech.Localisation;

/// <summary>A dictionary with one value for each language. Not used at present.</summary>
public class LanguageDictionary<T> : Dictionary<Language, T>
{
    public LanguageDictionary()
    {
    }

    public LanguageDictionary(IDictionary<Language, T> dictionary) : base(dictionary)
    {
    }
}
