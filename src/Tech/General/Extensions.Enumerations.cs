using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;

namespace Tech.General;

public static partial class Extensions
{
    /// <summary>Caches the attributes, because reflection creates new instances each time and a modified description must persist.</summary>
    private static readonly ConcurrentDictionary<MemberInfo, Description?> Descriptions = [];

    /// <summary>Returns the text of a member's <see cref="Description"/>, or its name if it has none. Not used at present.</summary>
    public static string GetDescription(this Enum enumValue)
    {
        var text = DescriptionOf(enumValue)?.Text;
        return string.IsNullOrEmpty(text) ? enumValue.ToString() : text;
    }

    /// <summary>Changes the text of a member's <see cref="Description"/>. Not used at present.</summary>
    public static void SetDescription(this Enum enumValue, string text)
    {
        var description = DescriptionOf(enumValue) ?? throw new InvalidOperationException(
            "enum value needs to be decorated with a Description attribute to use SetDescription");
        description.Text = text;
    }

    /// <summary>Returns the flags that are set in a value. A member with the value 0 always counts as set. Not used at present.</summary>
    public static IEnumerable<T> GetFlags<T>(this T e) where T : struct, Enum =>
        EnumUtil.GetEnumVals<T>().Where(member => EnumUtil.HasFlag(e, member));

    /// <summary>Returns the enumerations in a type's assembly and namespace. Not used at present.</summary>
    public static IEnumerable<Type> GetEnumTypesInTypeNamespace(this Type type) =>
        type.Assembly.GetTypes().Where(other => other.IsEnum && other.Namespace == type.Namespace);

    private static Description? DescriptionOf(Enum enumValue) => Descriptions.GetOrAdd(
        enumValue.GetType().GetMember(enumValue.ToString())[0],
        static member => member.GetCustomAttribute<Description>(inherit: false));
}
