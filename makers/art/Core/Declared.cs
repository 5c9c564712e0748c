using System.Reflection;

namespace Art;

/// <summary>Finds all creatures or sheets in the public static fields that declare them, so that no list is needed.</summary>
public static class Declared
{
    public static IEnumerable<(Type By, T It)> All<T>() where T : class =>
        from type in typeof(T).Assembly.GetTypes()
        from field in type.GetFields(BindingFlags.Public | BindingFlags.Static)
        where field.FieldType.IsAssignableTo(typeof(T)) || field.FieldType == typeof(T[])
        from it in field.GetValue(null) is T one ? [one] : (T[])field.GetValue(null)!
        select (type, it);
}
