using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;

namespace Tech.General;

/// <summary>Copies the properties of one object into a new one of another type, name by name. Not used at present.</summary>
public static class AutoMapper
{
    /// <summary>Creates the copy. Any value can be copied into a text property, and lists are skipped.</summary>
    [return: NotNullIfNotNull(nameof(fromData))]
    public static ToType? TypeToTypeReflection<FromType, ToType>(FromType? fromData)
        where FromType : class
        where ToType : class, new()
    {
        if (fromData == null)
            return null;
        var copy = new ToType();
        foreach (var target in copy.GetType().GetProperties())
        {
            var source = fromData.GetType().GetProperty(target.Name);
            if (source == null || !target.CanWrite || IsList(target.PropertyType))
                continue;
            var value = source.GetValue(fromData);
            target.SetValue(copy, target.PropertyType == typeof(string) ? value?.ToString() : value);
        }

        return copy;
    }

    private static bool IsList(System.Type type) =>
        type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>);
}
