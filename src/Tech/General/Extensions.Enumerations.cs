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

    /// <summary>What the member's <see cref="Description"/> says, or else its name.</summary>
    public static string GetDescription(this Enum enumValue)
    {
        var text = DescriptionOf(enumValue)?.Text;
        return string.IsNullOrEmpty(text) ? enumValue.ToString() : text;
    }

    public static void SetDescription(this Enum enumValue, string text)
    {
        var description = DescriptionOf(enumValue) ?? throw new InvalidOperationException(
            "enum value needs to be decorated with a Description attribute to use SetDescription");
        description.Text = text;
    }

    /// <summary>The members that are set in the value; one of value 0 always is.</summary>
    public static IEnumerable<T> GetFlags<T>(this T e) where T : struct, Enum =>
        EnumUtil.GetEnumVals<T>().Where(member => EnumUtil.HasFlag(e, member));

    /// <summary>The enumerations beside a type, in its assembly and namespace.</summary>
    public static IEnumerable<Type> GetEnumTypesInTypeNamespace(this Type type) =>
        type.Assembly.GetTypes().Where(other => other.IsEnum && other.Namespace == type.Namespace);

    private static Description? DescriptionOf(Enum enumValue) => Descriptions.GetOrAdd(
        enumValue.GetType().GetMember(enumValue.ToString())[0],
        static member => member.GetCustomAttribute<Description>(inherit: false));
}
