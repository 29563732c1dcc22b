/*
 * Stores values by enum key in one dictionary, which the typed members and the object-based ones
 * of ITranslatable share. The object-based overloads cast their arguments and pass them on to the
 * typed ones. A subclass supplies the fallback key and the possible keys.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Newtonsoft.Json;

namespace Velmont.Curriculum.Data.Translatables;

/// <summary>One value for each language, with a fallback key for languages that have no entry.</summary>
public abstract class TranslatableBase<TKey, TValue> : ITranslatable<TKey>
    where TKey : struct, Enum
{
    private Dictionary<TKey, TValue?> _internalDict = [];

    protected TranslatableBase()
    {
    }

    /// <summary>
    /// Calls the override of FallbackKey before the subclass constructor's body has run, so an
    /// override must not depend on anything set there.
    /// </summary>
    protected TranslatableBase(TValue? fallback) => _internalDict[FallbackKey] = fallback;

    public abstract TKey FallbackKey { get; }

    public TValue? this[TKey key]
    {
        get => GetValue(key);
        set => SetValue(key, value);
    }

    public bool HasValue(TKey key) => _internalDict.ContainsKey(key);

    /// <summary>Returns a language's value, or the fallback's. An entry that is null or empty still counts.</summary>
    public TValue? GetValue(TKey key) => _internalDict.TryGetValue(key, out var value) ? value : GetFallback();

    public TValue? GetFallback() => _internalDict.GetValueOrDefault(FallbackKey);

    public void SetValue(TKey key, TValue? value) => _internalDict[key] = value;

    /// <summary>Not used at present.</summary>
    public void RemoveValue(TKey key) => _internalDict.Remove(key);

    public virtual object? GetValueAsObject(TKey key) => GetValue(key);

    /// <summary>
    /// The cast throws if the value has the wrong type, and null passes only if TValue can hold it.
    /// </summary>
    public virtual void SetValue(TKey key, object? value) => SetValue(key, (TValue?)value);

    public virtual void Write(JsonWriter writer, JsonSerializer serializer) => serializer.Serialize(writer, _internalDict);

    /// <summary>
    /// Replaces the whole dictionary, so earlier entries are lost; a JSON null leaves it empty.
    /// </summary>
    public virtual void Read(JsonReader reader, JsonSerializer serializer) =>
        _internalDict = serializer.Deserialize<Dictionary<TKey, TValue?>>(reader) ?? [];

    public virtual void SetValue(object key, object? value) => SetValue((TKey)key, value);

    public virtual object? GetValueAsObject(object key) => GetValueAsObject((TKey)key);

    /// <summary>
    /// A string has no parameterless constructor, so it needs a case of its own.
    /// </summary>
    public virtual object? CreateDefaultObject() => typeof(TValue) == typeof(string) ? "" : Activator.CreateInstance<TValue>();

    public abstract IEnumerable<TKey> GetAllKeyValues();

    IEnumerable<object> ITranslatable.GetAllKeyValues() => GetAllKeyValues().Cast<object>();
}
