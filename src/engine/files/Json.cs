using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Text;
using System.Text.Json;

namespace Engine;

/// <summary>
/// Writes and reads plain records as JSON: their public fields in order, the base class first. No value is ever null, in the text or in what is read.
/// A field that is missing or wrong in the text keeps the value that a new record has. Leave a field out with [NonSerialized].
/// </summary>
public static class Json
{
    const int Deepest = 32; // how many values may lie within each other; a record may hold its own type

    static readonly Dictionary<Type, FieldInfo[]> Fields = []; // those that were looked up already

    public static string Write<T>(T record) where T : new()
    {
        var text = new StringBuilder();
        Write(text, typeof(T), record, 0);
        return text.ToString();
    }

    /// <summary>The record in the text; a new one if there is none.</summary>
    public static T Read<T>(string? text) where T : class, new()
    {
        TryRead<T>(text, out var record);
        return record;
    }

    /// <summary>Reads a record. False when the text is damaged, or has none of its fields.</summary>
    public static bool TryRead<T>(string? text, out T record) where T : class, new()
    {
        record = new();
        try
        {
            using var document = JsonDocument.Parse(text ?? "", new() { MaxDepth = Deepest });
            var root = document.RootElement;
            if (root.ValueKind != JsonValueKind.Object) return false;
            bool hasAnyField = Array.Exists(FieldsOf(typeof(T)), it => root.TryGetProperty(NameOf(it), out _));
            if (!hasAnyField) return false;
            record = (T)Read(typeof(T), root, record, 0)!;
            return true;
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException) // InvalidOperationException: a string with a lone surrogate
        {
            Read(typeof(T), default, record, 0); // gives fields that are null their default values
            return false;
        }
    }

    static void Write(StringBuilder text, Type type, object? value, int depth)
    {
        value ??= DefaultOf(type, depth);
        string comma = ""; // before the first item or field, there is none
        switch (value)
        {
            case null: text.Append("null"); break;
            case string it:
                text.Append('"').Append(JsonEncodedText.Encode(it, System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping)).Append('"');
                break;
            case bool it: text.Append(it ? "true" : "false"); break;
            case Enum it: text.Append(Convert.ToInt64(it, CultureInfo.InvariantCulture)); break;
            case float it: text.Append((float.IsFinite(it) ? it : 0).ToString("R", CultureInfo.InvariantCulture)); break;
            case double it: text.Append((double.IsFinite(it) ? it : 0).ToString("R", CultureInfo.InvariantCulture)); break;
            case IFormattable it when type.IsPrimitive: text.Append(it.ToString(null, CultureInfo.InvariantCulture)); break;
            case IEnumerable items:
                text.Append('[');
                foreach (object? item in items)
                {
                    text.Append(comma);
                    Write(text, ItemType(type)!, item, depth + 1);
                    comma = ",";
                }
                text.Append(']');
                break;
            default:
                text.Append('{');
                foreach (var field in FieldsOf(type))
                {
                    text.Append(comma).Append('"').Append(NameOf(field)).Append("\":");
                    Write(text, field.FieldType, field.GetValue(value), depth + 1);
                    comma = ",";
                }
                text.Append('}');
                break;
        }
    }

    /// <summary>Reads one value, with all that it consists of.</summary>
    /// <param name="from">what the text says; undefined if it says nothing</param>
    /// <param name="value">what the value is without the text</param>
    static object? Read(Type type, JsonElement from, object? value, int depth)
    {
        if (depth > Deepest) return value;
        value ??= DefaultOf(type, depth);
        if (type == typeof(string)) return from.ValueKind == JsonValueKind.String ? from.GetString() : value;
        if (type == typeof(bool)) return from.ValueKind is JsonValueKind.True or JsonValueKind.False ? from.GetBoolean() : value;
        if (type.IsEnum)
        {
            if (from.ValueKind != JsonValueKind.Number || !from.TryGetInt32(out int number)) return value;
            return IsKnown(type, number) ? Enum.ToObject(type, number) : value;
        }
        if (type.IsPrimitive) return from.ValueKind == JsonValueKind.Number ? ReadNumber(type, from) ?? value : value;
        if (ItemType(type) is { } itemType)
        {
            if (from.ValueKind != JsonValueKind.Array) return value;
            var items = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(itemType))!;
            foreach (var item in from.EnumerateArray()) items.Add(Read(itemType, item, null, depth + 1));
            if (!type.IsArray) return items;
            var array = Array.CreateInstance(itemType, items.Count);
            items.CopyTo(array, 0);
            return array;
        }
        if (value == null) return null;
        foreach (var field in FieldsOf(type))
        {
            JsonElement part = default;
            if (from.ValueKind == JsonValueKind.Object) from.TryGetProperty(NameOf(field), out part);
            field.SetValue(value, Read(field.FieldType, part, field.GetValue(value), depth + 1));
        }
        return value;
    }

    static object? ReadNumber(Type type, JsonElement from)
    {
        if (type == typeof(float)) return from.TryGetSingle(out float real) && float.IsFinite(real) ? real : null;
        if (type == typeof(double)) return from.TryGetDouble(out double real) && double.IsFinite(real) ? real : null;
        if (!from.TryGetInt64(out long whole)) return null;
        try
        {
            return Convert.ChangeType(whole, type, CultureInfo.InvariantCulture);
        }
        catch (OverflowException)
        {
            return null;
        }
    }

    /// <summary>Tells whether an enum has a value with the number.</summary>
    static bool IsKnown(Type type, int number) => type.IsDefined(typeof(FlagsAttribute), false) || Enum.IsDefined(type, Enum.ToObject(type, number));

    /// <summary>The value of a field of which the text says nothing.</summary>
    static object? DefaultOf(Type type, int depth)
    {
        if (type == typeof(string)) return "";
        if (type.IsArray) return Array.CreateInstance(type.GetElementType()!, 0);
        bool canBeMade = type.IsValueType || !type.IsAbstract && type.GetConstructor([]) != null;
        return canBeMade && depth <= Deepest ? Activator.CreateInstance(type) : null;
    }

    /// <summary>What an array or a list holds; null for other types.</summary>
    static Type? ItemType(Type type)
    {
        if (type.IsArray) return type.GetElementType();
        bool isList = type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>);
        return isList ? type.GetGenericArguments()[0] : null;
    }

    /// <summary>The name of a field in the text: those of vectors are written "x" and "y".</summary>
    static string NameOf(FieldInfo field) => field.DeclaringType!.Namespace == typeof(Vector2).Namespace ? field.Name.ToLowerInvariant() : field.Name;

    static FieldInfo[] FieldsOf(Type type)
    {
        if (Fields.TryGetValue(type, out var known)) return known;
        List<FieldInfo> found = [];
        for (Type? part = type; part != null; part = part.BaseType)
        {
            var own = part.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly)
                .Where(it => !it.IsInitOnly && !it.IsDefined(typeof(NonSerializedAttribute)));
            found.InsertRange(0, own.OrderBy(it => it.MetadataToken)); // as they stand in the code
        }
        return Fields[type] = [.. found];
    }
}
