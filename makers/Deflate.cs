namespace Makers;

/// <summary>Packs bytes as PNG wants them. Our own, because the system's packer gives other bytes on other machines, and made files are compared.</summary>
public sealed class Deflate
{
    const int Window = 32768, Longest = 258, Tries = 48, BlockTokens = 40000;

    static readonly int[] LengthFrom = [3, 4, 5, 6, 7, 8, 9, 10, 11, 13, 15, 17, 19, 23, 27, 31, 35, 43, 51, 59, 67, 83, 99, 115, 131, 163, 195, 227, 258];
    static readonly int[] LengthBits = [0, 0, 0, 0, 0, 0, 0, 0, 1, 1, 1, 1, 2, 2, 2, 2, 3, 3, 3, 3, 4, 4, 4, 4, 5, 5, 5, 5, 0];
    static readonly int[] BackFrom = [1, 2, 3, 4, 5, 7, 9, 13, 17, 25, 33, 49, 65, 97, 129, 193, 257, 385, 513, 769, 1025, 1537, 2049, 3073, 4097, 6145, 8193, 12289, 16385, 24577];
    static readonly int[] Order = [16, 17, 18, 0, 8, 7, 9, 6, 10, 5, 11, 4, 12, 3, 13, 2, 14, 1, 15];

    readonly List<byte> result = [0x78, 0xDA];
    ulong bits;
    int count;

    public static byte[] Pack(byte[] data)
    {
        var it = new Deflate();
        var tokens = Tokens(data);
        for (int i = 0; i < tokens.Count || i == 0; i += BlockTokens) it.Block(tokens.Skip(i).Take(BlockTokens).ToArray(), i + BlockTokens >= tokens.Count);
        it.Put(0, (8 - it.count % 8) % 8);
        uint a = 1, b = 0;
        foreach (byte v in data) { a = (a + v) % 65521; b = (b + a) % 65521; }
        return [.. it.result, (byte)(b >> 8), (byte)b, (byte)(a >> 8), (byte)a];
    }

    /// <summary>Bytes that stand for themselves, and repeats of what came before: how long, how far back.</summary>
    static List<(int Length, int Value)> Tokens(byte[] data)
    {
        var tokens = new List<(int, int)>();
        int[] last = new int[65536], before = new int[Window];
        Array.Fill(last, -Window);
        int Hash(int i) => (data[i] << 8 ^ data[i + 1] << 4 ^ data[i + 2]) * 40503 & 65535;
        void Remember(int i)
        {
            if (i + 2 >= data.Length) return;
            int h = Hash(i);
            before[i % Window] = last[h];
            last[h] = i;
        }
        (int Length, int Back) Find(int i)
        {
            if (i + 2 >= data.Length) return default;
            int best = 2, back = 0, most = Math.Min(Longest, data.Length - i);
            for (int at = last[Hash(i)], tries = Tries; at > i - Window && at >= 0 && tries > 0; tries--)
            {
                if (data[at + best] == data[i + best] || best + 1 > most)
                {
                    int n = data.AsSpan(at, most).CommonPrefixLength(data.AsSpan(i, most));
                    if (n > best) (best, back) = (n, i - at);
                    if (n == most) break;
                }
                int next = before[at % Window];
                if (next >= at) break;
                at = next;
            }
            return back > 0 ? (best, back) : default;
        }
        for (int i = 0; i < data.Length;)
        {
            var found = Find(i);
            Remember(i);
            if (found.Length > 2 && found.Length < 64 && Find(i + 1).Length > found.Length) found = default; // the next one is longer
            if (found.Length == 0) { tokens.Add((0, data[i++])); continue; }
            tokens.Add((found.Length, found.Back));
            for (int n = 1; n < found.Length; n++) Remember(i + n);
            i += found.Length;
        }
        return tokens;
    }

    static int Class(int[] from, int value)
    {
        int at = Array.BinarySearch(from, value);
        return at >= 0 ? at : ~at - 1;
    }

    void Block((int Length, int Value)[] tokens, bool isLast)
    {
        int[] letters = new int[286], backs = new int[30];
        letters[256] = 1;
        foreach (var (length, value) in tokens)
            if (length == 0) letters[value]++;
            else { letters[257 + Class(LengthFrom, length)]++; backs[Class(BackFrom, value)]++; }
        if (backs.All(it => it == 0)) backs[0] = 1;
        int[] a = Lengths(letters, 15), b = Lengths(backs, 15);
        int na = Math.Max(257, Array.FindLastIndex(a, it => it > 0) + 1), nb = Array.FindLastIndex(b, it => it > 0) + 1;

        var runs = new List<(int Code, int Extra, int Bits)>(); // the two tables, with repeats written shortly
        int[] all = [.. a[..na], .. b[..nb]];
        for (int i = 0; i < all.Length;)
        {
            int n = 1;
            while (i + n < all.Length && all[i + n] == all[i]) n++;
            if (all[i] == 0 && n >= 3) { n = Math.Min(n, 138); runs.Add(n < 11 ? (17, n - 3, 3) : (18, n - 11, 7)); }
            else if (n >= 4) { n = Math.Min(n, 7); runs.Add((all[i], 0, 0)); runs.Add((16, n - 4, 2)); }
            else { n = 1; runs.Add((all[i], 0, 0)); }
            i += n;
        }
        int[] often = new int[19];
        foreach (var (code, _, _) in runs) often[code]++;
        int[] c = Lengths(often, 7), ca = Codes(a), cb = Codes(b), cc = Codes(c);
        int nc = 19;
        while (nc > 4 && c[Order[nc - 1]] == 0) nc--;

        Put(isLast ? 1 : 0, 1);
        Put(2, 2);
        Put(na - 257, 5);
        Put(nb - 1, 5);
        Put(nc - 4, 4);
        for (int i = 0; i < nc; i++) Put(c[Order[i]], 3);
        foreach (var (code, extra, extraBits) in runs) { Put(cc[code], c[code]); Put(extra, extraBits); }
        foreach (var (length, value) in tokens)
        {
            if (length == 0) { Put(ca[value], a[value]); continue; }
            int l = Class(LengthFrom, length), d = Class(BackFrom, value);
            Put(ca[257 + l], a[257 + l]);
            Put(length - LengthFrom[l], LengthBits[l]);
            Put(cb[d], b[d]);
            Put(value - BackFrom[d], Math.Max(0, d / 2 - 1));
        }
        Put(ca[256], a[256]);
    }

    /// <summary>How many bits each letter gets, the frequent ones few.</summary>
    static int[] Lengths(int[] often, int most)
    {
        var lengths = new int[often.Length];
        int[] used = [.. Enumerable.Range(0, often.Length).Where(i => often[i] > 0)];
        if (used.Length == 1) { lengths[used[0]] = 1; return lengths; }
        for (int shift = 0; ; shift++) // too deep a tree is flattened by rounding the counts
        {
            var queue = new PriorityQueue<int[], (long, int)>();
            foreach (int i in used) queue.Enqueue([i], ((often[i] >> shift) + 1, i));
            Array.Clear(lengths);
            for (int next = often.Length; queue.Count > 1; next++)
            {
                queue.TryDequeue(out var x, out var px);
                queue.TryDequeue(out var y, out var py);
                foreach (int i in x!) lengths[i]++;
                foreach (int i in y!) lengths[i]++;
                queue.Enqueue([.. x, .. y], (px.Item1 + py.Item1, next));
            }
            if (lengths.Max() <= most) return lengths;
        }
    }

    static int[] Codes(int[] lengths)
    {
        var codes = new int[lengths.Length];
        for (int length = 1, code = 0; length <= 15; length++, code <<= 1)
            for (int i = 0; i < lengths.Length; i++)
                if (lengths[i] == length)
                {
                    for (int k = 0; k < length; k++) codes[i] |= (code >> k & 1) << length - 1 - k; // written from the top bit
                    code++;
                }
        return codes;
    }

    void Put(int value, int n)
    {
        bits |= (ulong)(uint)value << count;
        for (count += n; count >= 8; count -= 8)
        {
            result.Add((byte)bits);
            bits >>= 8;
        }
    }
}
