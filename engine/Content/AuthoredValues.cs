/*
 * Turns JSON into values in two steps. Read picks a case by the target type and the kind of token,
 * parses the token and loads the assets it names, then returns a delegate that makes the value for
 * each object being built. Lists, dictionaries and data objects call Read again for their parts,
 * so their delegates run the delegates of those parts. References that start with "@" and objects
 * inside templates are looked up only when the delegate runs. The cases are tried in a fixed
 * order, beginning with the shared table of readers, so a type's own reader must be registered
 * before a value of that type is read.
 */
using System;
using System.Collections;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Reflection;
using Newtonsoft.Json.Linq;

namespace GameEngine;

/// <summary>Converts the JSON values of templates and data assets to the types of their settings.</summary>
internal static class AuthoredValues
{
    /// <summary>
    /// Concurrent because assets are read on any thread. Lookup is by exact type, without base
    /// classes, and registering a type again replaces its reader.
    /// </summary>
    private static readonly ConcurrentDictionary<Type, Func<JToken, object>> Readers = new()
    {
        [typeof(Vector2)] = static token => new Vector2(Numbers(token, 2)),
        [typeof(Vector3)] = static token => new Vector3(Numbers(token, 3)),
        [typeof(Vector4)] = static token => new Vector4(Numbers(token, 4)),
        [typeof(Quaternion)] = static token => Rotation(token),
        [typeof(Color)] = static token => Color.FromHex((string)token!),
        [typeof(Rect)] = static token => ReadRect(token),
        [typeof(object)] = static token => token is JValue { Value: { } value } ? value : token,
    };

    /// <summary>Registers a reader for a subsystem's own value type.</summary>
    public static void Register<T>(Func<JToken, T> read) where T : notnull => Readers[typeof(T)] = token => read(token);

    /// <summary>Reads a value and loads the assets that it names.</summary>
    /// <exception cref="FormatException">The value doesn't fit the type.</exception>
    public static AuthoredValue Read(JToken token, Type type)
    {
        if (token.Type == JTokenType.Null)
            return static _ => null;
        // An int? is read as an int, since a boxed int also fits a nullable setting.
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (Readers.TryGetValue(type, out var read))
            return Constant(token, type, read);
        if (type.IsEnum)
            return Constant(token, type, token => ReadName(token, type));
        // Only a string is a reference. A JSON object for a class with a parameterless constructor
        // goes on to ReadData and is built in place.
        if (token.Type == JTokenType.String && (type.IsInterface || type.IsAssignableTo(typeof(EngineObject))))
            return ReadReference((string)token!, type);
        if (type.IsPrimitive || type == typeof(string))
            return Constant(token, type, token => token.ToObject(type)!);
        if (ElementOf(type) is { } element && token is JArray items)
            return ReadList(items, type, element);
        // Must come before ReadData: Dictionary has a parameterless constructor, so its keys would
        // otherwise be looked up as settings.
        if (KeyAndValueOf(type) is { } pair && token is JObject entries)
            return ReadDictionary(entries, pair.Key, pair.Value);
        if (token is JObject members && CanCreate(type))
            return ReadData(members, type);
        if (token.Type == JTokenType.String && type.GetConstructor([typeof(string)]) is { } fromText)
            return Constant(token, type, token => fromText.Invoke([(string)token!]));
        return Constant(token, type, token => token.ToObject(type)!);
    }

    /// <summary>Finds the setting of a type that a member names, and reads its value.</summary>
    /// <exception cref="FormatException">The type has no such setting, or the value doesn't fit it.</exception>
    public static (Setting Setting, AuthoredValue Value) ReadSetting(Type type, JProperty member)
    {
        var setting = Settings.Of(type).Find(member.Name) ?? throw new FormatException($"{type.Name} has no \"{member.Name}\"");
        return (setting, Read(member.Value, setting.Type));
    }

    /// <summary>Reads a rotation of three numbers (Euler degrees) or four (a quaternion).</summary>
    public static Quaternion Rotation(JToken token)
    {
        // Anything but four numbers is taken as Euler degrees, so [0, 90, 0] works, while five
        // numbers fail with "3 numbers are needed".
        if (token is not JArray { Count: 4 })
            return Rotations.FromEuler(new Vector3(Numbers(token, 3)));
        var numbers = Numbers(token, 4);
        return Rotations.OrIdentity(new Quaternion(numbers[0], numbers[1], numbers[2], numbers[3]));
    }

    /// <summary>Reads an array of exactly <paramref name="count"/> numbers.</summary>
    public static float[] Numbers(JToken token, int count) => token is JArray array && array.Count == count
        ? [.. array.Select(static number => (float)number)]
        : throw new FormatException($"{count} numbers are needed");

    private static Rect ReadRect(JToken token)
    {
        var numbers = Numbers(token, 4);
        return new Rect(numbers[0], numbers[1], numbers[2], numbers[3]);
    }

    /// <summary>
    /// TryParse also accepts a number or names separated by commas, not just a single name.
    /// </summary>
    private static object ReadName(JToken token, Type type) => Enum.TryParse(type, (string?)token, ignoreCase: true, out var value)
        ? value
        : throw new FormatException($"\"{token}\" is none of these: {string.Join(", ", Enum.GetNames(type))}");

    /// <summary>
    /// For a reference type, read runs again on the same token for each object, so it must be
    /// repeatable and the token must not be changed later.
    /// </summary>
    private static AuthoredValue Constant(JToken token, Type type, Func<JToken, object> read)
    {
        // Read it once already here, so that errors are reported now and not when the first object is built.
        object value;
        try
        {
            value = read(token);
        }
        catch (Exception exception) when (exception is not FormatException)
        {
            throw new FormatException($"{token.ToString(Newtonsoft.Json.Formatting.None)} is no {type.Name}", exception);
        }

        // Objects must not share a mutable value, so each gets a new one.
        return type.IsValueType || type == typeof(string) ? _ => value : _ => read(token);
    }

    private static AuthoredValue ReadReference(string text, Type type)
    {
        if (text.StartsWith('@'))
            return references => references.Get(text[1..], type);
        if (type == typeof(EngineObject) || AssetKind.IsRegistered(type))
        {
            // The delegate holds the asset strongly, which keeps its entry in the weak cache alive
            // and gives every object the same instance.
            var asset = ContentPack.LoadOrPlaceholder(text, type);
            return _ => asset;
        }

        // Reached for interfaces and for classes that aren't asset types: the text is then a
        // template's path, and the object is searched for below its root. The template is loaded
        // now, but its root is used only when the value is made.
        var template = ContentPack.LoadOrPlaceholder<ObjectTemplate>(text);
        return _ => TemplateReferences.Below(text, template.Root).Get("", type);
    }

    private static AuthoredValue ReadList(JArray items, Type type, Type element)
    {
        var values = items.Select(item => Read(item, element)).ToArray();
        return references =>
        {
            var array = Array.CreateInstance(element, values.Length);
            for (var i = 0; i < values.Length; i++)
                array.SetValue(values[i](references), i);
            // The variable has the type Array, so it is passed as one constructor argument. Typed
            // as object[], its items would be spread out as separate arguments. Interfaces such as
            // IReadOnlyList also get a List.
            return type.IsArray ? array : Activator.CreateInstance(typeof(List<>).MakeGenericType(element), array);
        };
    }

    private static AuthoredValue ReadDictionary(JObject entries, Type key, Type value)
    {
        // Names go through Read as JSON strings, so keys can be enums or numbers: "3" becomes 3
        // for an int key.
        var pairs = entries.Properties()
            .Select(entry => (Key: Read(new JValue(entry.Name), key), Value: Read(entry.Value, value)))
            .ToArray();
        return references =>
        {
            var dictionary = (IDictionary)Activator.CreateInstance(typeof(Dictionary<,>).MakeGenericType(key, value))!;
            // Add throws if two names give the same key, such as "Red" and "red" for an enum, and
            // does so only when the object is built.
            foreach (var pair in pairs)
                dictionary.Add(pair.Key(references)!, pair.Value(references));
            return dictionary;
        };
    }

    private static AuthoredValue ReadData(JObject members, Type type)
    {
        var settings = members.Properties().Select(member => ReadSetting(type, member)).ToArray();
        return references =>
        {
            // Typed as object, so a struct is boxed once and all settings go into that box, not
            // into copies. Settings without a member keep the values that the constructor gave
            // them.
            var data = Activator.CreateInstance(type, nonPublic: true)!;
            foreach (var (setting, value) in settings)
                setting.Set(data, value(references));
            return data;
        };
    }

    /// <summary>
    /// Structs are accepted first because they can be created even if they declare no constructor
    /// for GetConstructor to find.
    /// </summary>
    private static bool CanCreate(Type type) => type.IsValueType
        || (!type.IsAbstract && type.GetConstructor(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, []) != null);

    private static Type? ElementOf(Type type)
    {
        if (type.IsArray)
            return type.GetElementType();
        if (!type.IsGenericType || type.GetGenericArguments() is not [var element])
            return null;
        // Asks whether a List can be assigned to the type: IReadOnlyList<int> gives int, but
        // HashSet<int> gives null and is left to the JSON library.
        return type.IsAssignableFrom(typeof(List<>).MakeGenericType(element)) ? element : null;
    }

    private static KeyValuePair<Type, Type>? KeyAndValueOf(Type type) =>
        type.IsGenericType && type.GetGenericArguments() is [var key, var value]
        && type.IsAssignableFrom(typeof(Dictionary<,>).MakeGenericType(key, value))
            ? new(key, value)
            : null;
}
