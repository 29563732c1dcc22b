using System;
using System.Linq;
using System.Reflection;

namespace Tech.General;

/// <summary>Looks up attributes, including inherited ones. Not used at present.</summary>
public static class AttributeUtility
{
    public static T? GetAttribute<T>(MemberInfo info) where T : Attribute =>
        info.GetCustomAttributes<T>(inherit: true).FirstOrDefault();

    public static bool HasAttribute<T>(MemberInfo info) where T : Attribute => Attribute.IsDefined(info, typeof(T), inherit: true);
}
