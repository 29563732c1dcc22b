/*
 * Builds one filled instance for each type in DocumentTypes.ByName by reflection, at the moment
 * the caller enumerates it. Fill sets the properties of an object, and ValueOf makes each value,
 * calling itself for the contents of collections and Fill for nested model types. The recursion
 * has no depth limit, so a model type must not contain itself.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Translatables;
using Velmont.Curriculum.Data.Utility;

namespace Velmont.Curriculum.Data.Serialization;

/// <summary>Creates a small document of each type, in which every member has a value, to warm up the serialiser.</summary>
internal static class SampleDocuments
{
    private const string Text = "sample";

    public static IEnumerable<ICurriculumDocument> All() =>
        DocumentTypes.ByName.Values.Select(static type => (ICurriculumDocument)Fill(Activator.CreateInstance(type)!));

    private static object Fill(object target)
    {
        foreach (var member in target.GetType().GetProperties().Where(static member => member.IsRegular()))
            member.SetValue(target, ValueOf(member.PropertyType));
        return target;
    }

    private static object? ValueOf(Type type)
    {
        if (type == typeof(string))
            return Text;
        if (type == typeof(DocumentID))
            return (DocumentID)Text;
        if (typeof(DocumentLink).IsAssignableFrom(type))
            return Activator.CreateInstance(type, Text);
        // Activator returns null for a nullable type, so the underlying type is created instead:
        // int? yields 0.
        if (type.IsValueType)
            return Activator.CreateInstance(Nullable.GetUnderlyingType(type) ?? type);
        var value = Activator.CreateInstance(type)!;
        var inner = type.IsGenericType ? type.GetGenericArguments() : [];
        switch (value)
        {
            case ITranslatable texts:
                texts.SetValue(texts.GetAllKeyValues().First(), ValueOf(inner[0]));
                return texts;
            case IDictionary map:
                map.Add(ValueOf(inner[0])!, ValueOf(inner[1]));
                return map;
            case IList list:
                list.Add(ValueOf(inner[0]));
                return list;
            default:
                // A set, for example, is neither a dictionary nor an IList, so it is returned
                // empty and its properties are not filled.
                return type.IsModelType() && value is not IEnumerable ? Fill(value) : value;
        }
    }
}
