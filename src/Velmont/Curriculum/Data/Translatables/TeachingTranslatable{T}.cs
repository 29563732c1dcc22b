/*
 * Supplies the base class with TeachingCulture as its key type and EnglishUk as the key whose
 * value stands in for a missing variant; the base class stores the values and
 * TranslatableConverter handles the JSON.
 */
using System;
using System.Collections.Generic;
using Newtonsoft.Json;
using Tech.Localisation;
using Velmont.Curriculum.Data.Serialization;

namespace Velmont.Curriculum.Data.Translatables;

/// <summary>One value for each variant of English that is taught.</summary>
[JsonConverter(typeof(TranslatableConverter))]
public sealed class TeachingTranslatable<T> : TranslatableBase<TeachingCulture, T>
{
    public TeachingTranslatable()
    {
    }

    public TeachingTranslatable(T? fallback)
        : base(fallback)
    {
    }

    public override TeachingCulture FallbackKey => TeachingCulture.EnglishUk;

    public override IEnumerable<TeachingCulture> GetAllKeyValues() => Enum.GetValues<TeachingCulture>();
}
