/*
 * Supplies the base class with Data.Language as its key type, English as the fallback and the
 * members of that enum as possible keys, while TranslatableConverter reads and writes the JSON.
 */
using System;
using System.Collections.Generic;
using Newtonsoft.Json;
using Velmont.Curriculum.Data.Serialization;

namespace Velmont.Curriculum.Data.Translatables;

/// <summary>One value for each UI language.</summary>
[JsonConverter(typeof(TranslatableConverter))]
public sealed class Translatable<T> : TranslatableBase<Data.Language, T>
{
    public Translatable()
    {
    }

    public Translatable(T? fallback)
        : base(fallback)
    {
    }

    public override Data.Language FallbackKey => Data.Language.English;

    public override IEnumerable<Data.Language> GetAllKeyValues() => Enum.GetValues<Data.Language>();
}
